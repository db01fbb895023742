export default { Store: { CategoryTabBar: { AllCategoriesTitle: "All" } } };
