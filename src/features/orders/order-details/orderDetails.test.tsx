import { screen } from "@testing-library/react-native";
import { renderScreen } from "@/testing/renderScreen";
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
