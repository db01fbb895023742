import assert from "node:assert/strict";
import { beforeEach, test } from "node:test";
import { answerOrder } from "./answerOrder.mts";
import { addToCart, type Cart, cartOfStore, isRefusal } from "./carts.mts";
import { activityOf, balanceOf, claimCampaign, claimVoucher, expirationsOf, moveCash } from "./cash.mts";
import { checkoutFromCart, payCheckout } from "./checkouts.mts";
import { preferCurrency } from "./currencies.mts";
import { refundOrder } from "./orders.mts";
import { type User, users } from "./sessions.mts";
import { resetState } from "./state.mts";

const user = { id: "saver", email: "saver@mail.example", accounts: [{}] } as unknown as User;
const guest = { ...user, id: "guest", email: null };

beforeEach(() => {
  resetState();
  for (const each of [user, guest]) users().set(each.id, each);
});

/** From a store that takes $10 off from $50 on. */
const inCart = (variantId: string, attributes?: unknown) => {
  const cart = addToCart(user, { rezeId: "1005", variantId, quantity: 1, attributes });
  assert(!isRefusal(cart));
  return cart;
};
function checkOut({ storeId }: Cart) {
  const { checkout } = checkoutFromCart(user, storeId, "");
  assert(checkout);
  return checkout.id;
}

test("an order takes the offer, the code and the cash off once, and all pages tell the same", () => {
  const before = balanceOf(user);
  const cart = inCart("1005011");
  cart.discountCodes = ["WELCOME15"];
  const id = checkOut(cart);
  const order = payCheckout(id, { spendsCash: true });
  assert(order);
  assert.equal(payCheckout(id, { spendsCash: true }), order);
  assert.equal(cartOfStore(user, "1005"), undefined);

  const paid = answerOrder(user, order);
  // 124.00 less 15 %, less 10.00
  assert.equal(paid.totalPriceAfterOfferApplied.amount, "95.40");
  assert.equal(paid.tovoCashRedemptions[0]?.sourceAmount.amount, (before / 100).toFixed(2));
  const payments = paid.orderPayments.map(({ paymentAmount }) => Number(paymentAmount.amount));
  assert.equal(payments.reduce((sum, amount) => sum + amount, 0).toFixed(2), "95.40");
  assert.equal(paid.tovoCashEarned?.amount, "0.95");
  assert.equal(balanceOf(user), 0);
  assert.deepEqual(
    expirationsOf(user).map(({ currency }) => currency),
    ["CAD"],
  );
  const ofOrder = activityOf(user).filter(({ orderId }) => orderId === order.id);
  assert.deepEqual(
    ofOrder.map(({ event, cents }) => [event, cents]),
    [
      ["PENDING", 95],
      ["REDEEMED", -before],
    ],
  );

  assert(refundOrder(user, order.id) && refundOrder(user, order.id));
  assert.equal(balanceOf(user), before);
  const refunded = answerOrder(user, order);
  assert.equal(refunded.tovoCashRedemptions[0]?.reversedAmount?.amount, (before / 100).toFixed(2));
  assert.equal(refunded.tovoCashEarned, null);
});

test("a checkout charges in the currency of the cart, and keeps what was chosen for each line", () => {
  preferCurrency(user, "EUR");
  inCart("1005011", [{ key: "Engraving", value: "Ada" }]);
  const cart = inCart("1005011", [{ key: "Engraving", value: "Ida" }]);
  const order = payCheckout(checkOut(cart), { spendsCash: true });
  assert(order);
  assert.deepEqual(
    order.lines.map(({ quantity, attributes }) => [quantity, attributes]),
    ["Ida", "Ada"].map((value) => [1, [{ key: "Engraving", value }]]),
  );
  const { totalPrice, totalPriceAfterOfferApplied } = answerOrder(user, order);
  assert.deepEqual(totalPrice, { amount: "213.28", currencyCode: "EUR" });
  assert.deepEqual(totalPriceAfterOfferApplied, { amount: "204.68", currencyCode: "EUR" });
});

test("what ends first is spent first, and what nobody spent in time is gone", () => {
  const before = balanceOf(user);
  const yesterday = new Date(Date.now() - 86_400_000).toISOString();
  moveCash(user, { event: "GIFTED", cents: 700, expiresAt: yesterday });
  assert.equal(balanceOf(user), before);
  assert(activityOf(user).some(({ event, cents }) => event === "EXPIRED" && cents === -700));
  moveCash(user, { event: "REDEEMED", cents: -100 });
  assert.deepEqual(
    expirationsOf(user).map(({ left }) => left),
    [140, 150, 500],
  );
});

test("a campaign and a voucher pay once, and only those who may have them", () => {
  const before = balanceOf(user);
  const claim = (who: User, handle: string) => {
    const { rewardVoucher, userErrors } = claimCampaign(who, handle);
    return rewardVoucher?.status ?? userErrors[0]?.eligibility ?? userErrors[0]?.code;
  };
  assert.deepEqual(
    [claim(guest, "thank-you"), claim(user, "thank-you"), claim(user, "thank-you"), claim(user, "slow-gift")],
    ["NOT_ELIGIBLE_NO_ACCOUNT", "completed", "NOT_ELIGIBLE_ALREADY_CLAIMED", "pending"],
  );
  assert.equal(balanceOf(user), before + 500);
  const codes = ["tovo5", "TOVO5", "SPRING24", "nothing"].map(
    (code) => claimVoucher(user, code).userErrors[0]?.code,
  );
  assert.deepEqual(codes, [undefined, "CLAIMS_EXCEEDED", "EXPIRED_STATUS_ERROR", "REWARD_VOUCHER_NOT_FOUND"]);
  assert.equal(balanceOf(user), before + 1000);
});
