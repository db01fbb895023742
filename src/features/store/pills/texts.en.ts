export default { Store: { Menu: { Open: "Store menu" } } };
