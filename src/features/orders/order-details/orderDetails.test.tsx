import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import { getShippingMethod } from "./getShippingMethod";
import { OrderDetailsSection } from "./OrderDetailsSection";
import type { OrderContentsFragment } from "./orderContents.generated";

const deliveryAgreement = { __typename: "DeliveryAgreement", id: "a" };
const promise = (id: string, maximumEstimatedDeliveryTime: string) => ({
  __typename: "BrandedPromise",
  id,
  handle: "TOVO_PROMISE",
  status: "INELIGIBLE",
  maximumEstimatedDeliveryTime,
  deliveryAgreement,
});
const boots = { __typename: "LineItem", id: "1", productTitle: "Boots", quantity: 3, deliveryAgreement };

test("a package tells how many of an item are in it, once, below each promise for it", async () => {
  const order = {
    id: "1",
    brandedPromises: [promise("late", "2024-03-12T12:00:00"), promise("soon", "2024-03-09T12:00:00")],
    deliveries: {
      nodes: [
        { id: "8", status: "IN_TRANSIT", deliveryLineItems: [{ id: "x", quantity: 2, lineItem: boots }] },
      ],
    },
  };
  await renderScreen(<OrderDetailsSection section={{ order } as unknown as OrderContentsFragment} />, {
    network: {},
  });
  expect(screen.getAllByText(/^Promised for/).map(({ props }) => props.children)).toEqual([
    "Promised for Sat, Mar 9",
    "Promised for Tue, Mar 12",
  ]);
  screen.getByText("Boots");
  screen.getByText(/\b2\b/);
});

test("what was bought opens its page by the app's own id, and what has none is no button", async () => {
  const product = (id: string, more: object) => ({
    ...{ ...boots, id, productTitle: id, corvaneProductId: "99", corvaneVariantId: "71" },
    discoveryProduct: { __typename: "DiscoveryProduct", id: "7", url: null, ...more },
  });
  const items = [
    product("Boots", { isProductDiscoveryEligible: true }),
    product("Laces", { isProductDiscoveryEligible: false }),
  ];
  const parcel = {
    id: "8",
    status: "IN_TRANSIT",
    deliveryLineItems: items.map((lineItem) => ({ id: lineItem.id, quantity: 1, lineItem })),
  };
  const order = {
    id: "1",
    reze: { id: "5", nativeProductPagesEnabled: true },
    deliveries: { nodes: [parcel] },
  };
  const { navigation } = await renderNavigation(
    <OrderDetailsSection section={{ order } as unknown as OrderContentsFragment} />,
    { network: {} },
  );
  expect(screen.queryByRole("button", { name: /Laces/ })).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: /Boots/ }));
  await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name: "Product.Details" }));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ productId: "7", variantId: "71" });
});

const toast = sharedSlot("toastDescription", null);

test("what has come can be bought again, and a refusal is told", async () => {
  const bought = {
    ...boots,
    corvaneVariantId: "71",
    reviewableStatus: "REVIEWABLE",
    discoveryProduct: { __typename: "DiscoveryProduct", id: "7", url: null },
  };
  const parcel = (id: string, status: string) => ({
    id,
    status,
    deliveryLineItems: [{ id, quantity: 3, lineItem: { ...bought, id } }],
  });
  const order = {
    id: "1",
    reze: { id: "5", name: "Moss" },
    deliveries: { nodes: [parcel("8", "DELIVERED"), parcel("9", "IN_TRANSIT")] },
  };
  const refusal = { __typename: "CheckoutUserError", code: "CART_PRODUCT_OUT_OF_STOCK", message: "No" };
  const { requests } = await renderScreen(
    <OrderDetailsSection section={{ order } as unknown as OrderContentsFragment} />,
    {
      network: {
        CheckoutMethodQuery: {
          checkoutMethod: { __typename: "CheckoutMethod", name: "pay", flow: "verified" },
        },
        CheckoutWithLineItemsCreate: {
          checkoutWithLineItemsCreate: {
            __typename: "CheckoutPayload",
            checkout: null,
            method: null,
            userErrors: [refusal],
          },
        },
      },
    },
  );
  await fireEvent.press(await screen.findByRole("button", { name: "Buy again" }));
  await waitFor(() => expect(toast.value).toMatchObject({ type: "error" }));
  const checkout = requests.find(({ name }) => name === "CheckoutWithLineItemsCreate");
  expect(checkout?.sent).toEqual({ rezeId: "5", lineItems: [{ variantId: "71", quantity: 1 }] });
  screen.getByRole("button", { name: "Write a review" });
});
const untold = (id: string, trackingCode: string | null) => ({
  id,
  status: "PREPARING",
  shippingMethod: null,
  tracker: { trackingCode },
  deliveryLineItems: [],
});

test("what nothing is known of can be marked as delivered, unless a carrier tells of it", async () => {
  const order = {
    id: "1",
    deliveryType: "delivery",
    shippingMethod: "Express",
    deliveries: { nodes: [untold("8", "1Z"), untold("9", null)] },
  };
  const marked = { __typename: "OrderPayload", order: { __typename: "Order", id: "1" }, userErrors: [] };
  const { requests } = await renderScreen(
    <OrderDetailsSection section={{ order } as unknown as OrderContentsFragment} />,
    { network: { OrderMarkAsDelivered: { orderMarkAsDelivered: marked } } },
  );
  expect(screen.getAllByText("Express")).toHaveLength(2);
  await fireEvent.press(screen.getByRole("button", { name: "Mark as delivered" }));
  await waitFor(() => expect(toast.value).toMatchObject({ text: "Marked as delivered" }));
  expect(requests.map(({ sent }) => sent)).toEqual([{ orderId: "1" }]);
});

const by = (shippingMethod: string | null) => ({ deliveryAgreement: { shippingMethod } });
test.each([
  [{ shippingMethod: "Post" }, [by(null), by("Express")], "Express"],
  [{ shippingMethod: "Post" }, [by(null)], "Post"],
  [{ shippingMethod: null }, undefined, "Standard"],
])("a package that says %j with items %j travels by %s", (delivery, lineItems, method) => {
  expect(getShippingMethod(delivery, { shippingMethod: "Standard" }, lineItems)).toBe(method);
});
