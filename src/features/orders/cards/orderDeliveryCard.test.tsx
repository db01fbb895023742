import { DeliveryMethodType, DeliveryStatus, OrderDisplayStatus } from "@app/schema";
import { act, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import type { CardSize } from "@/features/feed/sizes/cardSize";
import type { ContentNode } from "@/features/feed/types";
import { renderScreen } from "@/testing/renderScreen";
import { OrderDeliveryCard } from "./OrderDeliveryCard";
import { TrackedItemCardImages } from "./TrackedItemCardImages";

type TrackedItem = ContentNode<"OrderDeliveryCard">["trackedItem"];

const reze = { __typename: "Reze", id: "r", name: "Moss & Marigold", visualTheme: null } as const;
const parcel: TrackedItem = {
  __typename: "Delivery",
  id: "1",
  state: null,
  status: DeliveryStatus.OUT_FOR_DELIVERY,
  deliveryFlags: null,
  deliveryMethodType: DeliveryMethodType.SHIPPING,
  customName: null,
  sellerName: null,
  tracker: {
    __typename: "DeliveryTracker",
    id: "t",
    estimatedDeliveryDate: null,
    carrierInfo: { __typename: "Carrier", id: "c", name: "Northpost", imageUrl: null },
  },
  order: null,
};
const titled = (productTitle: string) => ({
  __typename: "LineItem" as const,
  id: productTitle,
  productTitle,
});
const order = (...titles: string[]): TrackedItem => ({
  __typename: "Order",
  id: "2",
  createdAt: "2026-12-03T12:00:00Z",
  deliveryStatus: null,
  displayStatus: OrderDisplayStatus.in_transit,
  reze,
  lineItems: { __typename: "OrderLineItemConnection", nodes: titles.map(titled) },
  filteredLineItems: null,
});

test.each<[string, TrackedItem, CardSize, string[]]>([
  ["a large package", parcel, "l", ["Out for delivery", "Northpost", "bar"]],
  ["a package", parcel, "m", ["Northpost", "Out for delivery"]],
  ["a small order", order("Kettle"), "xs", ["Moss & Marigold", "Ordered Dec 3"]],
  ["an order of one thing", order("Kettle"), "m", ["Kettle", "On its way"]],
  ["an order of more", order("Kettle", "Cup"), "l", ["2 items from Moss & Marigold", "On its way"]],
])("%s is drawn with what there is room for", async (_case, trackedItem, cardSize, shown) => {
  const place = { xPos: 0, yPos: 0, absoluteYPos: 0 };
  const item = { __typename: "OrderDeliveryCard" as const, trackedItem, cardSize, ...place };
  await renderScreen(<OrderDeliveryCard item={item} />);
  for (const text of shown.filter((it) => it !== "bar")) screen.getByText(text);
  expect(screen.queryAllByTestId("ProgressBar")).toHaveLength(shown.includes("bar") ? 1 : 0);
});

test("the day that a package was expected on is gone when the user comes back after it", async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 3, 12), doNotFake: ["setTimeout", "queueMicrotask"] });
  const tracker = { ...parcel.tracker, estimatedDeliveryDate: "2026-12-03" };
  const trackedItem = { ...parcel, status: DeliveryStatus.IN_TRANSIT, tracker } as TrackedItem;
  const place = { xPos: 0, yPos: 0, absoluteYPos: 0 };
  const item = { __typename: "OrderDeliveryCard" as const, trackedItem, cardSize: "m" as const, ...place };
  await renderScreen(<OrderDeliveryCard item={item} />);
  screen.getByText(/Dec 3/);
  jest.setSystemTime(new Date(2026, 11, 4, 12));
  await act(async () => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event !== "change") continue;
      listener("background");
      listener("active");
    }
  });
  screen.getByText("On its way");
  jest.useRealTimers();
});

test.each([
  [5, 40, 3, "+2"],
  [5, 32, 2, "+3"],
  [2, 64, 2, null],
])("%s pictures of %s points: %s are shown, and %s", async (count, size, shown, surplus) => {
  const imageUris = Array.from({ length: count }, (_, index) => `https://cdn.example/${index}.png`);
  await renderScreen(<TrackedItemCardImages imageUris={imageUris} size={size} />);
  expect(screen.getAllByTestId("image-container")).toHaveLength(shown);
  expect(screen.queryByText(/^\+/)?.props.children.join("") ?? null).toBe(surplus);
});
