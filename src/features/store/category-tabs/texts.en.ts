export default { Store: { CategoryTabBar: { AllCategoriesTitle: "All", NoCategoriesTitle: "Products" } } };
