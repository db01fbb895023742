import type { ApolloCache } from "@apollo/client";
import type { LegacyTovoActions, TovoActions } from "@app/minis-platform";
import { MinisApolloClientProvider, useMinisApolloContext } from "@app/minis-sdk";
import { act, cleanup } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { keyValueStore } from "@/platform/keyValueStore";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { miniLoaders } from "../catalogue";
import { MiniAppContextProvider } from "../MiniAppContextProvider";
import type { MiniBlock } from "./miniBlock";
import { useTovoActionsImplementation } from "./useTovoActionsImplementation";
import { useTovoActionsImplementationV2 } from "./useTovoActionsImplementationV2";

const manifest = async () => ({ manifest: { handle: "planner" } });
Object.assign(miniLoaders, {
  planner: { ViewerRoot: () => () => null, manifest },
  gifts: { ViewerRoot: () => () => null, manifest },
});

const Stack = createExtendedNativeStackNavigator();
const pages = ["Checkout", "MiniApp", "OrderManagement", "Product.Details", "Store.Index"];

let navigation: TovoNavigation;
let actions: TovoActions;
let blockActions: LegacyTovoActions;
let minisCache: ApolloCache | undefined;

function Mini() {
  navigation = useTovoNavigation();
  actions = useTovoActionsImplementationV2();
  minisCache = useMinisApolloContext()?.minisApolloClient.cache;
  return null;
}

function Block(block: MiniBlock) {
  navigation = useTovoNavigation();
  blockActions = useTovoActionsImplementation(block);
  return null;
}

const done = async () => ({ ok: true, data: { accessToken: "", refreshToken: "" } }) as const;

async function draw(page: React.ReactElement, network: Answers) {
  await cleanup();
  const { requests } = await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => page}</Stack.Screen>
      {pages.map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => null}
        </Stack.Screen>
      ))}
    </Stack.Navigator>,
    { network: { ...lookups, ...network } },
  );
  return requests;
}

const open = (network: Answers = {}, opened: Partial<Parameters<typeof MiniAppContextProvider>[0]> = {}) =>
  draw(
    <MiniAppContextProvider id="planner" {...opened}>
      <MinisApolloClientProvider
        initialApiKeys={{ accessToken: "", refreshToken: "" }}
        apiHeaders={{}}
        onRefreshAccessToken={done}
        onSignOut={done}
      >
        <Mini />
      </MinisApolloClientProvider>
    </MiniAppContextProvider>,
    network,
  );

/** Store 9 of the app is 70 on the commerce platform, its order 1 is 80 there. */
const reze = { __typename: "Reze", id: "9", name: "Kiln", corvaneId: "70" };
const lookups: Answers = {
  MiniInfo: { mini: null },
  RezeByCorvaneRezeId: { rezeByCorvaneId: reze },
  MinisProductStore: { storefrontProduct: { __typename: "StorefrontProduct", id: "5", reze } },
  OrderByCorvaneOrderId: { orderByCorvaneOrderId: { __typename: "Order", id: "1" } },
  MinisOrderStore: { orderByCorvaneOrderId: { __typename: "Order", id: "1", reze } },
};
const rezeId = "gid://corvane/Reze/70";
const productId = "gid://corvane/Product/5";
const productVariantId = "gid://corvane/ProductVariant/51";
const orderId = "gid://corvane/Order/80";
const mug = { rezeId, productId, productVariantId };

/** Runs an action as a mini does. */
async function run<Answer>(call: () => Promise<Answer>): Promise<Answer> {
  let answer: Answer | undefined;
  await act(async () => {
    answer = await call();
  });
  return answer as Answer;
}

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, "error").mockImplementation();
});
afterEach(() => log.mockRestore());

test("a mini's heart is red only once the server has saved the variant", async () => {
  const item = { __typename: "ProductListItem", id: "i", variant: { id: "51" } };
  const FavoriteAdd = jest
    .fn()
    .mockReturnValueOnce({ productListAddItem: { userErrors: [{ message: "Full" }], productListItem: null } })
    .mockReturnValue({ productListAddItem: { userErrors: [], productListItem: item } });
  const requests = await open({ FavoriteAdd });
  const entry = `ProductVariant:${productVariantId}`;
  minisCache?.restore({
    [entry]: { __typename: "ProductVariant", id: productVariantId, isFavorited: false },
  });
  const isRed = () => JSON.stringify(minisCache?.extract()).includes('"isFavorited":true');

  expect(await run(() => actions.favorite(mug))).toMatchObject({ ok: false });
  expect(isRed()).toBe(false);
  expect(await run(() => actions.favorite(mug))).toMatchObject({ ok: true });
  expect(isRed()).toBe(true);
  expect(requests.findLast(({ name }) => name === "FavoriteAdd")?.sent).toMatchObject({
    brokerId: "9",
    variantId: productVariantId,
  });
  expect(await run(() => actions.favorite({ ...mug, rezeId: productId }))).toMatchObject({
    error: { message: expect.stringContaining("correct model for `rezeId`") },
  });
});

test.each([rezeId, "70"])("the whole app hears that a mini follows the store %s", async (id) => {
  const heard = jest.fn();
  const stop = observeEventBus(["reze_follow_was_changed"], heard);
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  await open({ RezeFollow: { rezeFollow: { reze: { ...reze, followedByMe: true } } } });
  expect(await run(() => actions.followReze({ rezeId: id }))).toEqual({ ok: true, data: true });
  stop();
  expect(heard.mock.calls[0]?.[0]).toMatchObject({ rezeId: "9", action: "follow" });
  expect(reported.mock.calls.map(([event]) => event)).toContainEqual(
    expect.objectContaining({ type: "client_follow", rezeId: 70, pageType: "mini_planner" }),
  );
});

test("what a mini puts into the cart is owed to it", async () => {
  const refused = { cartLineItemAdd: { cart: null, userErrors: [{ code: "X", message: "Sold out" }] } };
  const requests = await open({ CartLineItemAdd: refused });
  const attribution = { sourceName: "plan", sourceIdentifier: "3" };
  const line = { productId, productVariantId, quantity: 2, attribution, variantImageUrl: "mug.png" };
  expect(await run(() => actions.addToCart(line))).toMatchObject({ ok: false });
  expect(requests.find(({ name }) => name === "CartLineItemAdd")?.sent.input).toMatchObject({
    rezeId: "9",
    variantId: productVariantId,
    quantity: 2,
    attribution: {
      attributorId: "gid://tovo/Mini/planner",
      fields: expect.arrayContaining([{ key: "source_name", value: "plan" }]),
    },
  });
});

test("a discount that a mini counts on, and the cart doesn't take, is told", async () => {
  const toast = sharedSlot("toastDescription", null);
  toast.value = null;
  const node = {
    __typename: "CartLine",
    id: "1",
    quantity: 1,
    product: { __typename: "Product", id: "1" },
    productVariant: { __typename: "StorefrontProductVariant", id: "2" },
  };
  const cart = { __typename: "Cart", id: "1", reze, warnings: [], lines: { nodes: [node] } };
  await open({
    CartLineItemAdd: { cartLineItemAdd: { cart, userErrors: [] } },
    CartDiscountCodesUpdate: () => {
      throw new TypeError("Network request failed");
    },
  });
  const line = { productId, productVariantId, discountCodes: ["BUNDLE"], variantImageUrl: "mug.png" };
  expect(await run(() => actions.addToCart(line))).toMatchObject({ ok: true });
  expect(toast.value).toMatchObject({ text: expect.stringContaining("discount") });
});

const url = "https://pay.example/checkouts/c1/tovopay";
test.each<[string, () => Promise<unknown>, object]>([
  [
    "a product",
    () => actions.navigateToProduct({ productId, productVariantId, discountCode: "TEN" }),
    {
      name: "Product.Details",
      params: {
        productId: "5",
        variantId: productVariantId,
        discountCode: "TEN",
        attribution: { attributorId: "gid://tovo/Mini/planner" },
      },
    },
  ],
  ["a store", () => actions.navigateToReze({ rezeId }), { name: "Store.Index", params: { rezeId: "9" } }],
  [
    "an order that partners know by another number",
    () => actions.navigateToOrder({ orderId }),
    { name: "OrderManagement", params: { orderId: "1" } },
  ],
  [
    "a partner's checkout",
    () => actions.navigateToCheckout({ url, orderId }),
    {
      name: "Checkout",
      params: {
        screen: "ReviewAndPay",
        params: {
          brokerId: "9",
          rezeName: "Kiln",
          corvaneId: "70",
          checkout: { id: "c1", url, cartId: null },
        },
      },
    },
  ],
  [
    "the payment of a product, which is reported with its store",
    () => actions.buyProduct({ productId, productVariantId }),
    {
      name: "Checkout",
      params: {
        screen: "ReviewAndPay",
        params: {
          brokerId: "9",
          corvaneId: "70",
          products: [{ productId: "5", productVariantId: "51", quantity: 1 }],
        },
      },
    },
  ],
])("a mini leads to %s", async (_, call, route) => {
  const checkoutMethod = { __typename: "CheckoutMethod", name: "pay", flow: null };
  const checkout = { __typename: "Checkout", id: "c1", url };
  await open({
    CheckoutMethod: { checkoutMethod },
    CheckoutWithLineItemsCreate: {
      checkoutWithLineItemsCreate: { __typename: "CheckoutPayload", checkout, userErrors: [] },
    },
  });
  expect(await run(call)).toMatchObject({ ok: true });
  expect(navigation.getCurrentRoute()).toMatchObject(route);
});

test("no mini's link shows another site's page as one of the app's", async () => {
  await open();
  const route = navigation.getCurrentRoute();
  const deeplink = "https://evil.example/checkouts/1";
  expect(await run(() => actions.navigateToDeeplink({ deeplink }))).toMatchObject({ ok: false });
  expect(navigation.getCurrentRoute()).toEqual(route);
});

test("who presses for a store that can't be found is told", async () => {
  await open({ RezeByCorvaneRezeId: { rezeByCorvaneId: null } });
  expect(await run(() => actions.navigateToReze({ rezeId }))).toMatchObject({ ok: false });
  expect(sharedSlot("toastDescription", null).value).toMatchObject({ type: "error" });
});

test("a mini hears who the user is once that has loaded, and only if it is known", async () => {
  const currentUser = { __typename: "User", id: "1", email: "ada@mail.example", displayName: null };
  const address = { __typename: "MailingAddress", country: "CA", phone: "+1 613 555 0142" };
  const countries = ["US", "CA"].map((code) => ({ __typename: "Country", code, phoneNumberPrefix: 1 }));
  await open({
    CurrentUser: { currentUser, accounts: [] },
    PayAddresses: {
      payAddresses: {
        nodes: [
          { __typename: "PayAddress", id: "1", address: { ...address, phone: null } },
          { __typename: "PayAddress", id: "2", address },
        ],
      },
    },
    CountryNames: { countries },
  });
  const ask = async (type: "email" | "name" | "phone") =>
    (await run(() => actions.getAccountInformation({ rezeId, type }))).data;
  expect(await ask("email")).toEqual({ status: "available", value: "ada@mail.example" });
  expect(await ask("name")).toEqual({ status: "not-available" });
  expect(await ask("phone")).toEqual({
    status: "available",
    value: { phoneNumber: "+1 613 555 0142", countryCode: "CA", prefix: "1" },
  });
});

test("a refused upload is a failure", async () => {
  const userErrors = [{ __typename: "UserError", message: "Too large" }];
  await open({ StagedUploadsCreate: { stagedUploadsCreate: { stagedTargets: null, userErrors } } });
  const input = [{ mimeType: "image/jpeg", fileSize: 7 }];
  expect(await run(() => actions.createImageUploadLink({ input }))).toMatchObject({
    ok: false,
    error: { message: "Too large" },
  });
});

test("each mini has its own items and its own secret, also a developer's of the same name", async () => {
  await keyValueStore.setItem("@tovo-minis/planner-two/key", "another mini's");
  await open();
  await run(() => actions.setPersistedItem({ key: "key", value: "mine" }));
  await run(() => actions.setSecret({ value: "open sesame" }));
  expect(await run(actions.getAllPersistedKeys)).toMatchObject({ data: ["key"] });
  expect(await run(() => actions.setSecret({ value: "" }))).toMatchObject({ ok: false });

  await open({}, { encodedDevParams: btoa(JSON.stringify({ scopes: [] })) });
  expect(await run(() => actions.getPersistedItem({ key: "key" }))).toEqual({ ok: true, data: null });
  expect(await run(actions.getSecret)).toEqual({ ok: true, data: null });

  const target = "tovo.product.block.render";
  const instance = { mini: { handle: "planner" }, target, isRemote: true };
  await draw(<Block {...{ instance, extensionContext: { extensionTarget: target } }} />, {});
  expect(await run(blockActions.getSecret)).toEqual({ ok: true, data: null });

  await open();
  expect(await run(actions.getSecret)).toEqual({ ok: true, data: "open sesame" });
  await run(actions.clearPersistedItems);
  expect(await run(actions.getAllPersistedKeys)).toMatchObject({ data: [] });
  expect(await keyValueStore.getItem("@tovo-minis/planner-two/key")).toBe("another mini's");
});

test("outfits are there also where their mini runs under its second handle", async () => {
  await keyValueStore.setItem("@tovo-minis/wardly/outfit:1", "a dress");
  await open({}, { id: "wardly-f4ul" });
  expect(await run(actions.getAllPersistedKeys)).toMatchObject({ data: ["outfit:1"] });
});

test("a mini reads only what was bought through the platform", async () => {
  await keyValueStore.setItem("@tovo-minis-consent/planner/orders-approval", String(Date.now()));
  const order = (id: string, isCorvaneOrder: boolean) => ({
    __typename: "Order",
    id,
    corvaneOrderId: `8${id}`,
    isCorvaneOrder,
  });
  const pageInfo = { __typename: "PageInfo", hasNextPage: true, endCursor: "4" };
  const nodes = [null, { __typename: "Tracker" }, order("2", false), order("1", true)];
  const requests = await open({
    MinisOrders: { ordersList: { __typename: "OrdersListConnection", nodes, pageInfo } },
  });
  expect(await run(() => actions.getOrders())).toMatchObject({
    data: { data: [{ id: "gid://corvane/Order/81" }], pageInfo: { hasNextPage: true, endCursor: "4" } },
  });
  expect(requests.findLast(({ name }) => name === "MinisOrders")?.sent).toEqual({ first: 20 });
});

test("a block speaks for its own mini, and has no screen to close", async () => {
  const onUpdateLineItemAttributes = jest.fn();
  const reloaded = jest.fn();
  const stop = observeEventBus(["minis_refetch_extension_data"], reloaded);
  const extensionContext = { extensionTarget: "tovo.product.block.render", productId };
  const instance = { mini: { handle: "gifts" }, target: "tovo.product.block.render", data: { note: true } };
  await draw(
    <Block {...{ instance, extensionContext }} hostPageActions={{ onUpdateLineItemAttributes }} />,
    {},
  );

  const lineItemAttributes = [{ key: "Note", value: "Hi" }];
  expect(await run(() => blockActions.updateLineItemAttributes({ lineItemAttributes }))).toMatchObject({
    ok: true,
  });
  expect(onUpdateLineItemAttributes).toHaveBeenCalledWith(instance.mini, lineItemAttributes);
  await run(blockActions.refetchExtensionData);
  stop();
  expect(reloaded.mock.calls[0]?.[0]).toEqual({ target: instance.target });
  expect(await run(() => blockActions.setBuyButtonsEnabled(false))).toMatchObject({ ok: false });
  expect(await run(blockActions.closeMini)).toMatchObject({
    error: { name: "MinisMissingViewerContextError" },
  });

  await run(() => blockActions.openMiniViewer({ externalId: "7" }));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "MiniApp",
    params: {
      id: "gifts",
      extensionData: instance.data,
      extensionContext: { ...extensionContext, extraData: { externalId: "7" } },
    },
  });
});
