/*
 * Tests both ends of the bundle mini: the cards on a product's page, and the builder that a card
 * opens. `dataWith` wraps merchant settings as the store delivers them, `products` answers the
 * product query, and `open` renders the builder with one offer made from a test's groups and
 * discount. `choose` then sets quantities, and the tests read prompts, prices, requests and the
 * lines that reached the cart.
 */
import type { ActionError, LegacyTovoActions } from "@app/minis-platform";
import { fireEvent, screen, userEvent, within } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import { type ExtensionData, OfferType, type ProductGroup } from "./offers";
import type { Discount } from "./price";
import { Render } from "./Render";

const gid = (id: number) => `gid://corvane/Product/${id}`;
/**
 * The settings travel as a JSON string inside the metafield. The page's own product is number 1.
 */
const dataWith = (mix_and_match: object): ExtensionData => ({
  product: { id: gid(1) },
  reze: { id: "gid://corvane/Reze/1", metafield: { value: JSON.stringify({ mix_and_match }) } },
});
/**
 * What a card shows. The same fields come back as `data` when its builder opens, without the
 * offer's id.
 */
const card = { title: "Socks", imageUrls: [], actionButtonText: "Build your bundle" };

test("a product's page has the offers that are for it, and each opens its builder", async () => {
  // The first offer names no products and appears. The second is for product 2 alone, so it stays
  // off the page of product 1.
  const offers = [
    { ...card, id: "all" },
    { ...card, id: "other", title: "Hats", product_ids: [2] },
  ];
  // An empty title counts as none, and the default "Bundle & Save" takes its place.
  const texts = { en: { mix_and_match: { minis_offers_title_text: "" } } };
  const { calls } = await renderLegacyMini(<Render extensionData={dataWith({ offers, texts })} />);
  screen.getByText("Bundle & Save");
  expect(screen.queryByText("Hats")).toBeNull();
  await userEvent.press(screen.getByText("Build your bundle"));
  expect(calls.at(-1)).toEqual({
    action: "openMiniViewer",
    parameters: { type: "mix_n_match", id: "all", rezeId: "gid://corvane/Reze/1", data: card },
  });
});

/**
 * Numbers above 900 play products that the store no longer has.
 */
const isGone = (id: string) => Number(id.split("/").at(-1)) > 900;
/**
 * Each product costs 10.00, so an undiscounted total is ten times the quantity.
 */
const productOf = (id: string) => {
  const defaultVariant = {
    __typename: "ProductVariant",
    id: `${id}-variant`,
    title: "",
    availableForSale: true,
    quantityAvailable: 9,
    price: { amount: "10.00", currencyCode: "USD" },
    selectedOptions: [],
  };
  return {
    __typename: "MarketplaceProduct",
    id,
    title: `Product ${id.split("/").at(-1)}`,
    defaultVariant,
    price: defaultVariant.price,
    options: [],
  };
};
/**
 * Answers in the order asked, with null in the place of a product that is gone.
 */
const products = ({ productIds }: Record<string, unknown>) => ({
  reze: {
    __typename: "Reze",
    id: "1",
    productsByIds: (productIds as string[]).map((id) => (isGone(id) ? null : productOf(id))),
  },
});

interface Builder {
  groups: Omit<ProductGroup, "id">[];
  discount?: Discount;
  texts?: object;
  /**
   * Replaces the product answer. An `Error` returned from it plays a failed request.
   */
  answer?: (variables: Record<string, unknown>) => unknown;
  addToCart?: LegacyTovoActions["addToCart"];
}
/**
 * The offer is given twice: in full in the settings, and as the pressed card in `extraData`. Both
 * carry the id "socks". Without a discount of its own a test gets 20 percent off.
 */
const open = ({ groups, discount, texts, answer = products, addToCart }: Builder) =>
  renderLegacyMini(<App />, {
    network: { BrantelProducts: answer },
    actions: addToCart && { addToCart },
    extensionData: dataWith({
      offers: [
        {
          ...card,
          id: "socks",
          code: "SOCKS",
          texts,
          offer: {
            product_groups: groups.map((group, index) => ({ ...group, id: `group ${index}` })),
            discount: discount ?? { type: "percentage", amount: 20 },
          },
        },
      ],
    }),
    extensionContext: {
      extensionTarget: "tovo.product.policies.render-after",
      extraData: { type: OfferType.MIX_N_MATCH, id: "socks", rezeId: "gid://corvane/Reze/1", data: card },
    },
  });

/** So many of the product at that place on the screen. */
async function choose(place: number, quantity: number) {
  // The pickers appear once the products have loaded. Places count down the whole screen, across
  // the groups.
  await screen.findAllByLabelText("Quantity picker");
  const picker = screen.getAllByLabelText("Quantity picker")[place];
  if (picker) await fireEvent.changeText(within(picker).getByLabelText("Quantity"), String(quantity));
}
const group = (min_qty: number, ...ids: number[]) => ({
  title: "Socks",
  min_qty,
  products: ids.map((id) => ({ id })),
});
/**
 * Two or three items take 10 percent off, and from four on it is a flat 15.99.
 */
const tiered: Discount = {
  type: "tiered",
  tiers: [
    { min_qty: 2, discount_type: "percentage", discount_amount: 10 },
    { min_qty: 4, discount_type: "amount", discount_amount: 15.99 },
  ],
};

// Each row gives the quantities by place, the prompt expected (null for none) and prices that must
// appear. With `tiered`, three items cost 30.00 less 10 percent, 27.00, and lack one for the next
// tier. Four cost 40.00 less 15.99, 24.01, even while the second group is two short. A discount
// larger than the total stops at 0.00. In the merchant's text, known placeholders are filled with
// or without inner spaces, and the unknown `{{x}}` stays.
test.each<[string, Builder, chosen: number[], line: string | null, prices: string[]]>([
  [
    "too many of one group don't help the other",
    { groups: [group(2, 1), group(2, 2)] },
    [3, 0],
    "Add 2 more items to get 20% off",
    ["$30.00"],
  ],
  ["all that is needed", { groups: [group(1, 1), group(1, 2)] }, [1, 1], null, ["$16.00", "$20.00"]],
  [
    "more off than it costs",
    { groups: [group(1, 1)], discount: { type: "fixed", amount: 25 } },
    [1],
    null,
    ["$0.00", "$10.00"],
  ],
  [
    "between two tiers",
    { groups: [group(1, 1)], discount: tiered },
    [3],
    "Add 1 more item to get $15.99 off",
    ["$27.00", "$30.00"],
  ],
  [
    "between two tiers, in the merchant's words",
    {
      groups: [group(1, 1)],
      discount: tiered,
      texts: { en: { tiered_next_discount: "{{items}}: {{ amount }} {{x}}" } },
    },
    [3],
    "1: $15.99 {{x}}",
    ["$27.00", "$30.00"],
  ],
  [
    "past the last tier, with a group still short",
    { groups: [group(1, 1), group(2, 2)], discount: tiered },
    [4, 0],
    "Add 2 more items to complete your bundle",
    ["$24.01", "$40.00"],
  ],
])("a bundle tells what it needs and costs: %s", async (_, builder, chosen, line, prices) => {
  await open(builder);
  for (const [place, quantity] of chosen.entries()) await choose(place, quantity);
  if (line) screen.getByText(line);
  else expect(screen.queryByText(/^Add \d more/)).toBeNull();
  // The same price may stand in several places, so one match or more will do.
  for (const price of prices) expect(screen.getAllByText(price).length).toBeGreaterThan(0);
});

test("products come page by page, and those that are gone leave no page short", async () => {
  // The first ten ids hold three gone products and yield seven. The next ten bring products 8 to
  // 17, so seeing product 17 takes two requests, and the last ten ids aren't asked for.
  const ids = [901, 902, 903, ...Array.from({ length: 27 }, (_, index) => index + 1)];
  const { requests } = await open({ groups: [group(1, ...ids)] });
  await screen.findByText("Product 17");
  const sizes = () => requests.map(({ sent }) => (sent.productIds as string[]).length);
  expect(sizes()).toEqual([10, 10]);
});

test("a product is sold out only when all its sizes are", async () => {
  // Makes one variant for each flag, and the first is also the default variant.
  const sized = (id: string, ...stock: boolean[]) => {
    const product = productOf(id);
    const nodes = stock.map((availableForSale, index) => ({
      ...product.defaultVariant,
      id: `${id}-${index}`,
      availableForSale,
    }));
    return { ...product, defaultVariant: nodes[0], variants: { __typename: "Variants", nodes } };
  };
  // Product 1 has a sold-out default but another size in stock, so the label may appear for
  // product 2 alone.
  const productsByIds = [sized(gid(1), false, true), sized(gid(2), false, false)];
  await open({
    groups: [group(1, 1, 2)],
    answer: () => ({ reze: { __typename: "Reze", id: "1", productsByIds } }),
  });
  expect(await screen.findAllByText("Sold out")).toHaveLength(1);
  await choose(0, 1);
  screen.getByText("Hooray! (1/1)");
});

test("a group whose products didn't come asks again at a press", async () => {
  // Read at each request, so flipping it lets the next one through.
  let isOffline = true;
  await open({
    groups: [group(1, 1)],
    answer: (variables) => (isOffline ? new Error("offline") : products(variables)),
  });
  isOffline = false;
  await userEvent.press(await screen.findByText("Try again"));
  await screen.findByText("Product 1");
});

test("after a refusal a second press adds only the rest, and the code comes once it counts", async () => {
  const added: string[] = [];
  let isRefused = true;
  // The code marks a refusal by the store. `addToCart` reads this variable at each call, so the
  // test can swap the error later.
  let error: ActionError = { message: "Sold out", code: "CART_PRODUCT_OUT_OF_STOCK" };
  const { calls } = await open({
    groups: [group(3, 1, 2, 3)],
    async addToCart({ productId, quantity, discountCodes = [] }) {
      if (productId === gid(2) && isRefused) return { ok: false, error };
      // One string for each line that got in: product number, quantity, then the discount codes.
      added.push([productId.split("/").at(-1), quantity, ...discountCodes].join(" "));
      return { ok: true, data: null };
    },
  });
  const add = () => userEvent.press(screen.getByRole("button", { name: "Add bundle to cart" }));
  await choose(0, 1);
  await choose(1, 1);
  await add();
  // Two of the three items needed are chosen, so the button is still disabled and the press adds
  // nothing.
  expect(added).toEqual([]);
  await choose(2, 1);
  await add();
  // Adding stops at the first failure: product 1 is in, product 2 was refused and product 3 wasn't
  // tried.
  expect(added).toEqual(["1 1"]);
  // The line already in the cart still counts towards the bundle.
  screen.getByText("Hooray! (3/3)");
  const told = () => calls.at(-1)?.parameters;
  expect(told()).toEqual({ message: expect.stringMatching(/^Product 2 couldn't be added/) });
  // An error without a code leaves open whether the line arrived, so the message changes to say
  // that it may be in the cart.
  error = { message: "Network request failed" };
  await add();
  expect(told()).toEqual({ message: expect.stringMatching(/^No answer for Product 2. It may be in your/) });
  isRefused = false;
  await add();
  // Product 1 isn't added again. The code goes along with the third item, because with that one
  // the bundle reaches its minimum of 3.
  expect(added).toEqual(["1 1", "2 1", "3 1 SOCKS"]);
  // After the last line the builder starts anew, so all three items are needed again.
  screen.getByText("Add 3 items from Socks collection");
});

test("opened from anywhere else the mini is blank", async () => {
  // No `extensionContext` is given, so `App` finds no offer and returns null before it loads
  // anything.
  await renderLegacyMini(<App />, { extensionData: dataWith({}) });
  expect(screen.queryByText("Add bundle to cart")).toBeNull();
});
