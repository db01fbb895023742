const brands = {
  AmericanExpress: "American Express",
  CartesBancaires: "Cartes Bancaires",
  DinersClub: "Diners Club",
  Discover: "Discover",
  Elo: "Elo",
  JCB: "JCB",
  Maestro: "Maestro",
  MasterCard: "Mastercard",
  UnionPay: "UnionPay",
  Visa: "Visa",
};

export default {
  PaymentCardBrands: brands,
  PaymentCardBrandsShort: { ...brands, AmericanExpress: "Amex", CartesBancaires: "CB", DinersClub: "Diners" },
};
