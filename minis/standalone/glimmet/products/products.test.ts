import { processIngredientData } from "./ingredients";
import { type PricedProduct, priceTextsOf, sortProductsByPrice } from "./prices";

test("each ingredient is named once, with what is said of it first", () => {
  const recommend = (keyIngredient: string, productType: string, searchParams?: string) => ({
    keyIngredient,
    productType,
    searchParams,
    explanation: `${productType}.`,
  });
  const productRecommendations = [
    {
      recommendations: [
        recommend("Niacinamide", "Serum", "niacinamide serum"),
        recommend("Vitamin C", "Serum", ""),
      ],
    },
    { recommendations: [recommend("Niacinamide", "Cream"), recommend("niacinamide", "Toner")] },
  ];
  expect(processIngredientData({ productRecommendations })).toEqual([
    { name: "Niacinamide", explanation: "Serum.", searchParam: "niacinamide serum", productType: "Serum" },
    { name: "Vitamin C", explanation: "Serum.", searchParam: "vitamin c serum", productType: "Serum" },
    { name: "niacinamide", explanation: "Toner.", searchParam: "niacinamide toner", productType: "Toner" },
  ]);
});

const money = (amount: string) => ({ amount, currencyCode: "USD" });

test("the cheapest comes first, and what has no price last", () => {
  const products: (PricedProduct & { id: number })[] = [
    { id: 1, variants: [{ price: money("12.00") }] },
    { id: 2 },
    { id: 3, price: money("99"), variants: { edges: [{ node: { price: money("8.50") } }] } },
    { id: 4, variants: [] },
    { id: 5, price: money("12"), variants: null },
  ];
  expect(sortProductsByPrice(products).map(({ id }) => id)).toEqual([3, 1, 5, 2, 4]);
});

test.each<[string, PricedProduct, object]>([
  [
    "the variant that is sold",
    {
      defaultVariantId: "b",
      variants: [
        { id: "a", price: money("1") },
        { id: "b", price: money("2"), compareAtPrice: money("10") },
      ],
    },
    { price: "$2.00", before: "$10.00" },
  ],
  [
    "the first one, if that isn't there",
    { defaultVariantId: "b", variants: [{ id: "a", price: money("1"), compareAtPrice: money("1.00") }] },
    { price: "$1.00" },
  ],
  ["the product", { price: { amount: "3" }, variants: [] }, { price: "$3.00" }],
  ["nobody", {}, {}],
])("a tile has the price of %s", (_, product, texts) => {
  expect(priceTextsOf(product)).toEqual(texts);
});
