import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderLegacyMini } from "@/testing/renderMini";
import { OfferScreen } from "./OfferScreen";
import type { Settings } from "./store/settings";
import { getStyles } from "./texts/richText";
import { replaceVariables, variablesOf } from "./texts/variables";

const sizes = ["S", "M", "L", "XL"];
const product = {
  id: "gid://corvane/Product/77",
  title: "The $1 cup",
  featuredImage: null,
  options: [{ name: "Size", values: sizes }],
  variants: {
    edges: sizes.map((value, index) => ({
      node: {
        id: `gid://corvane/ProductVariant/${index + 1}`,
        availableForSale: value !== "S",
        price: { amount: "50.00", currencyCode: "USD" },
        compareAtPrice: null,
        image: null,
        selectedOptions: [{ name: "Size", value }],
      },
    })),
  },
};
const reze = { id: "gid://corvane/Reze/9", name: "Cuppery", product };

const representation = (offer: Settings["offer"] = {}, rest: Partial<Settings> = {}) => ({
  representation: {
    offer_id: 5,
    checkout_offer_id: null,
    reference_id: "r1",
    timer_remaining: 61,
    offer: { variants: [1, 2, 4], discount: { type: "percent", value: 20 }, ...offer },
    ...rest,
  },
});

const OFFER = "/velmora/tovo-mini/ty/v1/offer";
const ACCEPT = "/velmora/tovo-mini/ty/v1/accept";
const orderGID = "gid://corvane/Order/31";

const open = (network: Record<string, unknown> = {}) =>
  renderLegacyMini(<OfferScreen />, {
    entryPoint: { location: "ORDER_CONFIRMATION_PAGE", type: "PRODUCT_OFFER_CARD" },
    entryPointParams: { orderGID, rezeGID: reze.id, productGID: product.id },
    network: { [OFFER]: representation(), VelmoraProduct: { reze }, ...network },
  });

const button = () => screen.findByRole("button", { name: "Add to my order" });

test("the offer is accepted as chosen, paid once, and can't be paid again", async () => {
  const accept = jest.fn().mockReturnValueOnce(new Response("<p>Busy</p>", { status: 502 }));
  accept.mockReturnValue({ redirect_url: "https://velmora.example/checkouts/1" });
  const { calls, requests } = await open({ [ACCEPT]: accept });
  await button();
  // S is sold out, and L isn't offered.
  await userEvent.press(screen.getByRole("button", { name: /^Size/ }));
  await userEvent.press(screen.getByRole("radio", { name: /^XL/ }));
  await userEvent.press(await screen.findByRole("button", { name: "Increment quantity" }));
  calls.length = 0;

  await userEvent.press(await button());
  await waitFor(() => expect(calls.map(({ action }) => action)).toEqual(["showErrorToast"]));
  await userEvent.press(await button());
  await waitFor(() => expect(calls).toHaveLength(3));
  const { sent, headers } = requests.filter(({ name }) => name === ACCEPT)[1] ?? {};
  expect(sent).toEqual({
    corvane_order_id: "31",
    corvane_product_id: "77",
    corvane_variant_id: "4",
    quantity: 2,
    offer_id: 5,
    checkout_offer_id: null,
    requires_shipping: true,
    location: "ORDER_CONFIRMATION_PAGE",
  });
  expect([headers?.get("Reze-Id"), headers?.get("Reference-Id")]).toEqual(["9", "r1"]);
  expect(calls.slice(1)).toEqual([
    {
      action: "createOrderAttribution",
      parameters: { orderId: orderGID, productVariantId: "gid://corvane/ProductVariant/4" },
    },
    {
      action: "navigateToCheckout",
      parameters: { url: "https://velmora.example/checkouts/1", orderId: orderGID },
    },
  ]);

  await act(async () => {
    produceEventBusEvent("order_confirmed", { orderId: "1", corvaneOrderId: "32" });
    produceEventBusEvent("order_confirmed", { orderId: "1", corvaneOrderId: "32" });
  });
  expect(calls.slice(3)).toEqual([
    { action: "hideEntryPoint", parameters: undefined },
    { action: "navigateToOrder", parameters: { orderId: "gid://corvane/Order/32" } },
  ]);
  expect(await button()).toBeDisabled();
});

const soldOut = "The product 'The $1 cup' is already sold out.";

test.each<[string, Record<string, unknown>, string]>([
  ["the partner refuses", { [OFFER]: { ...representation(), errors: "Gone" } }, soldOut],
  ["nothing is offered", { [OFFER]: {} }, soldOut],
  ["the offer has no id", { [OFFER]: representation({}, { offer_id: 0 }) }, soldOut],
  ["all that is offered is sold out", { [OFFER]: representation({ variants: [1] }) }, soldOut],
  [
    "the store has no such product",
    { VelmoraProduct: { reze: { ...reze, product: null } } },
    "The product is already sold out.",
  ],
])("it is sold out when %s", async (_case, network, message) => {
  const { calls } = await open(network);
  await waitFor(() => expect(calls.at(-1)).toEqual({ action: "showErrorScreen", parameters: { message } }));
});

test.each([
  ["the partner", OFFER, new Response("Bad gateway", { status: 502 }), representation()],
  ["the partner, in JSON,", OFFER, Response.json({ message: "Oh" }, { status: 500 }), representation()],
  ["the app's server", "VelmoraProduct", new TypeError("Network request failed"), { reze }],
])("it can be asked for again while %s doesn't answer", async (_case, name, failure, answer) => {
  const answers = jest.fn().mockReturnValueOnce(failure).mockReturnValue(answer);
  const { calls } = await open({ [name]: answers });
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await button();
  expect(calls.filter(({ action }) => action === "showErrorScreen")).toEqual([]);
});

test("the countdown goes by the clock, and the offer outlasts it", async () => {
  await open();
  await button();
  expect(screen.getByText("01:")).toBeOnTheScreen();
  const now = Date.now();
  // As after a minute in which the phone has stopped all timers.
  jest.spyOn(Date, "now").mockImplementation(() => now + 70_000);
  await screen.findByText("--:--");
  expect(await button()).toBeEnabled();
  jest.restoreAllMocks();
});

const text = (value: string, marks: Record<string, string> = {}) => ({
  type: "text",
  text: value,
  marks: Object.entries(marks).map(([type, mark]) => ({ type, attrs: { value: mark } })),
});

test("texts have their styles, lists and variables, and what is absent isn't drawn", async () => {
  const list = (type: string, ...items: string[]) => ({
    type,
    content: items.map((item) => ({
      type: "listItem",
      content: [{ type: "paragraph", content: [text(item)] }],
    })),
  });
  const inline_content = {
    content: [
      { type: "paragraph" },
      list("bulletList", "Holds {{ quantity }}"),
      list("orderedList", "One", "Two"),
    ],
  };
  await open({
    [OFFER]: representation(
      { description: { enabled: true, inline_content } },
      { timer: null, translations: {} },
    ),
  });
  await button();
  for (const shown of ["•", "Holds 1", "1.", "2.", "Two"]) screen.getByText(shown);
  expect(screen.queryByText("Quantity")).toBeNull();
});

test("a long paragraph is shown in full once the shopper asks for it", async () => {
  const inline_content = { content: [{ type: "paragraph", content: [text("Made by hand")] }] };
  await open({ [OFFER]: representation({ description: { enabled: true, inline_content } }) });
  await button();
  const paragraph = screen.getByText("Made by hand").parent;
  // Cut to its lines before it is measured, it would be too low for the link.
  expect(paragraph?.props.numberOfLines).toBeUndefined();
  const layout = { nativeEvent: { layout: { height: 112 } } };
  await fireEvent(paragraph?.parent as NonNullable<typeof paragraph>, "layout", layout);
  expect(paragraph?.props.numberOfLines).toBe(4);
  await userEvent.press(screen.getByText("Show more"));
  expect(screen.getAllByText("Made by hand", { includeHiddenElements: true })).toHaveLength(2);
});

test.each([
  [{ font_weight: "600", font_size: "18px", font_color: "#123" }, null, undefined, ["600", 18, "#123", 19.8]],
  [
    { font_weight: "heavy", font_size: "9px", font_color: "var(#123)" },
    "1.5",
    undefined,
    ["normal", 16, "#000", 24],
  ],
  [
    { font_size: "100px", font_color: "rgb(var(--x))" },
    undefined,
    "description",
    ["normal", 100, "#000", 140],
  ],
])("the style of %j with the line height %s", (marks, line_height, name, expected) => {
  const { fontWeight, fontSize, style, lineHeight } = getStyles(text("", marks), { line_height }, name);
  expect([fontWeight, fontSize, style.color, Math.round(lineHeight * 10) / 10]).toEqual(expected);
});

type Discount = NonNullable<Settings["offer"]>["discount"];

test.each<[Discount, string | undefined, string]>([
  [{ type: "percent", value: 20 }, undefined, "$40.00, $50.00, 20%"],
  [{ type: "amount", value: 5 }, undefined, "$45.00, $50.00, $5.00"],
  [{ type: "amount", value: 80 }, undefined, "$0.00, $50.00, "],
  [{ type: "compare_at_price" }, "60.00", "$50.00, $60.00, $10.00"],
  [{ type: "compare_at_price" }, undefined, "$50.00, , "],
  [{ type: "compare_at_price" }, "40.00", "$50.00, , "],
  [{ type: "none", value: 5 }, "60.00", "$50.00, , "],
  [null, "60.00", "$50.00, , "],
])("with the discount %j off a price of 50 and before %s", (discount, before, expected) => {
  const [first] = product.variants.edges;
  const variant = { ...first?.node, compareAtPrice: before ? { amount: before } : null };
  const chosen = { rezeProduct: null, variantId: "1", variant, quantity: 1 };
  const variables = variablesOf(chosen as Parameters<typeof variablesOf>[0], discount);
  expect(replaceVariables("{{product_price_now}}, {{ product_price_was }}, {{discount}}", variables)).toBe(
    expected,
  );
  expect(replaceVariables("{{toString}} {{dis-count}}", variables)).toBe("{{toString}} {{dis-count}}");
});
