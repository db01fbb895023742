import { CheckoutFlowSupported } from "@app/schema";
import { act, screen, waitFor } from "@testing-library/react-native";
import { Platform } from "react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { PageType } from "@/core/currentPage/pageType";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import type { Cart } from "@/features/cart/data/cart";
import { type Carts, useCarts } from "@/shop/cart/carts";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { CheckoutError } from "./CheckoutError";
import { checkoutTargetNavigation } from "./checkoutTarget";
import { useContinueToCheckout } from "./useContinueToCheckout";

const saved = { paymentCards: [{}], shippingAddresses: [] };
const nothingSaved = { paymentCards: [], shippingAddresses: [] };

test.each<[string, CheckoutFlowSupported | null, boolean, object, string | null, string | undefined, number]>(
  [
    ["a new user", CheckoutFlowSupported.new_user, false, saved, null, "phone", 0],
    [
      "a new user whom a store knows",
      CheckoutFlowSupported.new_user,
      true,
      saved,
      null,
      "pay_escrow_verification",
      0,
    ],
    ["a user with a saved card", CheckoutFlowSupported.sms, false, saved, null, "review", 1],
    ["a user with a number", CheckoutFlowSupported.sms, false, nothingSaved, "+1", "phone verify", 2],
    ["a user without a number", CheckoutFlowSupported.sms, false, nothingSaved, "", "phone", 2],
    [
      "a verified user",
      CheckoutFlowSupported.verified,
      false,
      nothingSaved,
      "",
      "address (existing pay user)",
      2,
    ],
    ["a verified user of no wallet", CheckoutFlowSupported.verified, false, nothingSaved, null, "review", 2],
    ["a flow that this app doesn't know", "newer" as CheckoutFlowSupported, false, saved, null, undefined, 0],
  ],
)(
  "%s begins with the right step",
  async (_case, flow, isPayEscrowEligible, details, phone, expected, reads) => {
    const currentPaySaved = jest.fn().mockResolvedValue(details);
    const currentPhoneNumber = jest.fn().mockResolvedValue(phone);
    const target = await checkoutTargetNavigation({
      flow,
      isPayEscrowEligible,
      currentPaySaved,
      currentPhoneNumber,
    });
    expect(target?.screen).toBe(expected);
    expect(currentPaySaved.mock.calls.length + currentPhoneNumber.mock.calls.length).toBe(reads);
  },
);

test("a device that can't pay is led to the support", () => {
  const error = new CheckoutError({ code: "DEVICE_NOT_ELIGIBLE", message: "0" });
  expect(error.localizedString).toMatch(/device can’t pay/);
  expect(error.localizedMessage).not.toBe(error.localizedString);
  expect(new CheckoutError({ code: "toString" }).localizedString).toMatch(/went wrong/);
});

let carts: Carts;
let proceed: ReturnType<typeof useContinueToCheckout>["continueToCheckout"];
function Shopper() {
  useSignedInUser("BasicAccount");
  carts = useCarts();
  proceed = useContinueToCheckout().continueToCheckout;
  return null;
}
const cart = { id: "c", reze: { id: "7", name: "Boots & Co" } } as Cart;
const answer = (more: object) => ({
  checkoutWithCartCreate: { __typename: "CheckoutPayload", userErrors: [], ...more },
});

test("pressed twice, a cart has one checkout", async () => {
  const checkout = { __typename: "Checkout", id: "k", url: "https://pay.example/k/tovopay", cartId: "c" };
  const method = { __typename: "CheckoutMethod", name: "pay", flow: null };
  const create = jest.fn(() => answer({ checkout, method }));
  const { navigation } = await renderNavigation(<Shopper />, { network: { CheckoutWithCartCreate: create } });
  await act(() => Promise.all([proceed({ cart }), proceed({ cart })]));
  const path = () => focusedRoutes(navigation.getState()).map(({ name }) => name);
  await waitFor(() => expect(path()).toEqual(["Checkout", "ReviewAndPay"]));
  expect(create).toHaveBeenCalledTimes(1);
});

test("outside iOS a store's own checkout learns that the carts have opened it", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const checkout = { __typename: "Checkout", id: "k", url: "https://boots.example/k", cartId: "c" };
  const method = { __typename: "CheckoutMethod", name: "web", flow: null };
  const { navigation } = await renderNavigation(<Shopper />, {
    network: { CheckoutWithCartCreate: answer({ checkout, method }) },
  });
  await act(() => proceed({ cart }));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: "StorefrontWebview",
      params: { uri: checkout.url, context: PageType.CartList },
    }),
  );
  jest.restoreAllMocks();
});

test("who pays a cart from another page sees that its checkout is on its way", async () => {
  let refuse: () => void = () => undefined;
  const create = () =>
    new Promise((resolve) => {
      refuse = () => resolve(answer({ userErrors: [] }));
    });
  await renderNavigation(<Shopper />, { network: { CheckoutWithCartCreate: create } });
  let paid: Promise<void> | undefined;
  await act(async () => {
    paid = proceed({ cart });
  });
  await screen.findByTestId("TovoSpinner");
  refuse();
  await act(() => paid);
  expect(screen.queryByTestId("TovoSpinner")).toBeNull();
});

test("what is on its way into a cart is paid as well", async () => {
  const create = jest.fn(() => answer({ userErrors: [] }));
  const line = { __typename: "CartLine", id: "l", quantity: 1 };
  const listed = {
    ...cart,
    __typename: "Cart",
    lines: { nodes: [line] },
    reze: { ...cart.reze, __typename: "Reze" },
  };
  let add: () => void = () => undefined;
  await renderNavigation(<Shopper />, {
    network: {
      Carts: { carts: { nodes: [listed], pageInfo: { hasNextPage: false } } },
      CartLineItemAdd: () =>
        new Promise((resolve) => {
          add = () => resolve({ cartLineItemAdd: { cart: listed, userErrors: [] } });
        }),
      CheckoutWithCartCreate: create,
    },
  });
  await waitFor(() => expect(carts.cartForStore("7")).toBeDefined());
  const added = carts.addToCart({ brokerId: "7", variantId: "v" });
  const paid = proceed({ cart });
  await act(() => sleep(20));
  expect(create).not.toHaveBeenCalled();
  add();
  await act(() => Promise.all([added, paid]));
  expect(create).toHaveBeenCalledTimes(1);
});

test("a refused checkout says why, and the next press asks again", async () => {
  const userErrors = [{ __typename: "UserError", code: "PURCHASE_LIMIT_EXCEEDED", message: "0" }];
  const create = jest.fn(() => answer({ userErrors }));
  await renderNavigation(<Shopper />, { network: { CheckoutWithCartCreate: create } });
  await act(() => proceed({ cart }));
  expect(sharedSlot("toastDescription", null).value).toMatchObject({
    text: expect.stringMatching(/reached the limit/),
  });
  await act(() => proceed({ cart }));
  expect(create).toHaveBeenCalledTimes(2);
});
