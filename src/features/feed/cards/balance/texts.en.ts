export default { TovoCash: { Offers: { TovoCash: "Tovo Cash" } } };
