import assert from "node:assert/strict";
import { beforeEach, test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();
let accessToken = "";
beforeEach(async () => {
  await server.reset();
  accessToken = await server.signInAsGuest();
});
const send = (query: string) => server.send(query, accessToken);

const add = (variantId: string, quantity = 1) =>
  send(`mutation { cartLineItemAdd(input: { rezeId: "1001", variantId: "${variantId}", quantity: ${quantity} }) {
    cart { id totalQuantity cartCost { totalPrice { amount } } } userErrors { code } } }`);

test("a cart adds up, refuses what is not there, and ends with its payment, which counts once", async () => {
  await add("gid://corvane/ProductVariant/1001061");
  const { cartLineItemAdd } = await add("1001061", 2);
  assert.equal(cartLineItemAdd.cart.totalQuantity, 3);
  assert.equal(cartLineItemAdd.cart.cartCost.totalPrice.amount, "180.00");
  assert.deepEqual((await add("1001081")).cartLineItemAdd.userErrors, [
    { code: "CART_PRODUCT_OUT_OF_STOCK" },
  ]);

  const { checkoutWithCartCreate } = await send(
    'mutation { checkoutWithCartCreate(rezeId: "1001") { checkout { url cartId } method { name flow } } }',
  );
  const { url, cartId } = checkoutWithCartCreate.checkout;
  assert.deepEqual(checkoutWithCartCreate.method, { name: "pay", flow: "new_user" });
  const pay = () =>
    fetch(url.replace("/tovopay", "/pay"), { method: "POST" }).then((answer) => answer.json());
  const [first, second] = [await pay(), await pay()];
  assert.equal(first.orderId, second.orderId);
  assert.match(await (await fetch(url)).text(), /if \("\d+"\) completed/);

  const order = () => send(`{ cartOrder(cartId: "${cartId}") { __typename ... on Order { id } } }`);
  assert.equal((await order()).cartOrder.__typename, "PollingInfo");
  assert.equal((await order()).cartOrder.id, first.orderId);
  assert.deepEqual((await send("{ carts { nodes { id } } }")).carts.nodes, []);
});

for (const [what, variantId, { quantity = 1, more = "", code = "" }, promised] of [
  ["a subscription", "1001011", { more: 'sellingPlanId: "plan-100101-MONTH-1"' }, 0.85],
  ["a pair that is cheaper than two", "1002021", { quantity: 2 }, 0.9],
  ["something with a code", "1001061", { code: "WELCOME15" }, 0.85],
  ["a whole bundle", "1005031", { quantity: 3, code: "CAPSULE" }, 0.85],
  ["a bundle that lacks a piece", "1005031", { quantity: 2, code: "CAPSULE" }, 1],
] as const) {
  test(`${what} costs what was promised, in the cart and on the receipt`, async () => {
    const store = variantId.slice(0, 4);
    const { storefrontProduct } = await send(
      `{ storefrontProduct(productInput: { productId: "${variantId.slice(0, 6)}" }) { variants(first: 1) { nodes { price { amount } } } } }`,
    );
    const price = Number(storefrontProduct.variants.nodes[0].price.amount) * quantity * promised;

    await send(`mutation { cartLineItemAdd(input: {
      rezeId: "${store}", variantId: "${variantId}", quantity: ${quantity}, ${more} }) { cart { id } } }`);
    const { cartDiscountCodesUpdate } = await send(`mutation {
      cartDiscountCodesUpdate(rezeId: "${store}", discountCodes: ["${code}"]) {
        cart { cartCost { totalPrice { amount } } } } }`);
    assert.equal(Number(cartDiscountCodesUpdate.cart.cartCost.totalPrice.amount), price);

    const { checkoutWithCartCreate } = await send(
      `mutation { checkoutWithCartCreate(rezeId: "${store}") { checkout { url } } }`,
    );
    const { url } = checkoutWithCartCreate.checkout;
    assert.ok((await (await fetch(url)).text()).includes(`id="total">$${price.toFixed(2)}</b>`));
    const paid = await fetch(url.replace("/tovopay", "/pay"), { method: "POST" });
    const { order } = await send(`{ order(id: "${(await paid.json()).orderId}") { totalPrice { amount } } }`);
    assert.equal(Number(order.totalPrice.amount), price);
  });
}

test("what is chosen in a bundle comes along and costs less, from the cart and when it is bought at once", async () => {
  const choice = ["1003012", "1003021"].map((id) => ({ id: `gid://corvane/ProductVariant/${id}`, price: 1 }));
  const value = JSON.stringify(JSON.stringify(choice));
  const line = `variantId: "1003071", quantity: 1, attributes: [{ key: "_velmora_tovo_mini_bundle", value: ${value} }]`;
  const { cartLineItemAdd } =
    await send(`mutation { cartLineItemAdd(input: { rezeId: "1003", ${line} }) { cart {
    cartCost { totalPrice { amount } } lines { nodes { cost { pricePerQuantity { amount } } } } } } }`);
  const { cartCost, lines } = cartLineItemAdd.cart;
  const [own, ...chosen] = lines.nodes.map(({ cost }: { cost: { pricePerQuantity: { amount: string } } }) =>
    Number(cost.pricePerQuantity.amount),
  );
  assert.equal(chosen.length, 2);
  const total = (own + 0.9 * (chosen[0] + chosen[1])).toFixed(2);
  assert.equal(cartCost.totalPrice.amount, total);

  const { checkoutWithLineItemsCreate } = await send(
    `mutation { checkoutWithLineItemsCreate(rezeId: "1003", lineItems: [{ ${line} }]) { checkout { url } } }`,
  );
  const page = await (await fetch(checkoutWithLineItemsCreate.checkout.url)).text();
  assert.ok(page.includes(`id="total">$${total}</b>`));
});

test("a store tells which of its products the user has seen, and the followed ones change with a follow", async () => {
  for (const id of ["100201", "100301", "100202", "100201"]) {
    await send(`{ storefrontProduct(productInput: { productId: "${id}" }) { id } }`);
  }
  const { reze } = await send(`{ reze(id: "1002") { recentlyViewedProducts { nodes { id } } } }`);
  assert.deepEqual(reze.recentlyViewedProducts.nodes, [{ id: "100201" }, { id: "100202" }]);

  await send(`mutation { rezeUnfollow(id: "1001") { reze { id } } rezeFollow(id: "1002") { reze { id } } }`);
  const ids = (await send("{ shopsFollowed { nodes { id } } }")).shopsFollowed.nodes.map(
    ({ id }: { id: string }) => id,
  );
  assert.deepEqual([ids.includes("1001"), ids.includes("1002")], [false, true]);
});

test("products and carts have their prices in the shopper's currency; what was bought keeps its own", async () => {
  await add("1001061", 2);
  const { checkoutWithCartCreate } = await send(
    'mutation { checkoutWithCartCreate(rezeId: "1001") { checkout { url } } }',
  );
  await fetch(checkoutWithCartCreate.checkout.url.replace("/tovopay", "/pay"), { method: "POST" });
  const prefer = async (code: string) => {
    const { userSetPreferredPricingCurrency } = await send(`mutation {
      userSetPreferredPricingCurrency(currencyCode: "${code}") {
        user { preferredPricingCurrency { currency { isoCode } } } userErrors { message } } }`);
    const { user, userErrors } = userSetPreferredPricingCurrency;
    return [user.preferredPricingCurrency.currency.isoCode, userErrors.length];
  };
  assert.deepEqual(await prefer("JPY"), ["JPY", 0]);
  assert.deepEqual(await prefer("XYZ"), ["JPY", 1]);

  const { cart } = (await add("1001061")).cartLineItemAdd;
  assert.equal(cart.cartCost.totalPrice.amount, "8880");
  const money = "{ amount currencyCode }";
  const { carts, ordersList } = await send(`{
    carts { nodes { lines { nodes { productVariant { price ${money} } } } } }
    ordersList(pageSize: 1) { nodes { ... on Order { totalPrice ${money} } } } }`);
  assert.deepEqual(carts.nodes[0].lines.nodes[0].productVariant.price, {
    amount: "8880",
    currencyCode: "JPY",
  });
  assert.equal(ordersList.nodes[0].totalPrice.currencyCode, "USD");
});
