import { signal } from "@preact/signals-react";
import { fireEvent, screen } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import { serverFlags } from "@/core/flags/flagState";
import { FeedContext } from "@/features/feed/context/FeedContext";
import { FeedSectionContext, type SectionTrackingValues } from "@/features/feed/context/sectionContext";
import type { SectionHeader as Header, HeaderSubtitle, Reze } from "@/features/feed/serverTypes";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import type { CartNodeFragment } from "@/shop/cart/cart.generated";
import { renderApp } from "@/testing/renderApp";
import { SectionHeader } from "./SectionHeader";

const showSectionSheet = jest.fn();
beforeAll(() => {
  serverFlags.value = { features: [], experiments: [] } as never;
});

async function show(header: Omit<Header, "__typename">, values: Partial<SectionTrackingValues> = {}) {
  const trackingValues = {
    sectionId: "s1",
    sectionFormat: "ListSection",
    sectionYPos: 0,
    sectionAbsoluteYPos: 0,
    hasDarkTheme: false,
    ...values,
  };
  await renderApp(
    <FeedContext
      value={{
        pageType: PageType.TovoHome,
        feedId: signal("home/1"),
        sectionActions: { showSectionSheet },
      }}
    >
      <FeedSectionContext
        value={{ generateTrackingId: () => "", trackingValues, elevatedCardRef: { current: null } }}
      >
        <SectionHeader header={{ __typename: "SectionGeneralHeader", ...header }} />
      </FeedSectionContext>
    </FeedContext>,
  );
}
const texts = () => screen.queryAllByText(/./).map((text) => text.props.children);
const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const reze = { id: "5", name: "Fern & Co" } as Reze;

test.each<[HeaderSubtitle, string[]]>([
  [{ __typename: "Label", text: "Picked for you" }, ["Picked for you"]],
  [
    { __typename: "RezeProductReviewAnalytics", averageRating: 4.64, totalProductRatings: 1234 },
    ["4.6", "★", "(1.2K)"],
  ],
  [{ __typename: "RezeProductReviewAnalytics", averageRating: 0, totalProductRatings: 3 }, []],
  [{ __typename: "TovoCashCashbackIncentive", ratePercentage: 5.0 }, ["Earn 5% back in Tovo Cash"]],
  [
    {
      __typename: "TovoCashOffer",
      totalCashDestinationAmount: usd("7.50"),
      minimumOrderValue: usd("50.00"),
    },
    ["$7.50 off", "on orders of $50+"],
  ],
  [{ __typename: "FlatAmountCashbackOffer", cashbackAmount: usd("5.00") }, ["Earn $5"]],
  [{ __typename: "TovoCashOffer", minimumOrderValue: usd("50.00") }, []],
  [{ __typename: "CountdownSubtitle", endDate: "2030-01-01", countdownText: "Ends soon" }, ["Ends soon"]],
  [{ __typename: "Weather", text: "Sunny" } as never, []],
])("below the title: %j", async (subtitle, expected) => {
  await show({ title: "For you", subtitle });
  expect(texts()).toEqual(["For you", ...expected]);
});

test("the title leads where the server says, with what is new there", async () => {
  const opened: string[] = [];
  urlNavigationFunction.navigate = async ({ url }) => opened.push(url);
  const action = { url: "tovoapp://offers", label: "" };
  await show({ title: "Offers", primaryAction: { __typename: "NotificationBadge", label: "3 new", action } });
  expect(screen.getByText("3 new")).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole("button", { name: /Offers/ }));
  expect(opened).toEqual(["tovoapp://offers"]);
});

test("a title whose link the app can't open leads nowhere", async () => {
  const action = { url: "mailto:hello@example.com", label: "Write" };
  await show({ title: "Offers", primaryAction: { __typename: "NotificationBadge", label: "3 new", action } });
  expect(screen.queryByRole("button")).toBeNull();
  expect(texts()).toEqual(["Offers"]);
});

test.each([
  ["a cart", { __typename: "CartSubject", cart: { id: "1", reze } as CartNodeFragment }, { reze }],
  ["a list", { __typename: "ProductListSubject", productList: { id: "7" } }, { productList: { id: "7" } }],
] as const)("the menu of a section about %s", async (_case, subject, about) => {
  await show({ actions: [{ __typename: "OverflowAction", label: "More" }] }, { subject });
  await fireEvent.press(screen.getByRole("button", { name: "More" }));
  expect(showSectionSheet).toHaveBeenLastCalledWith({ id: "s1", typename: "ListSection", ...about });
});

test("buttons for what the app knows and the server allows", async () => {
  await show({
    actions: [
      { __typename: "MuteAction" },
      { __typename: "RezeFollowAction", renderable: false, reze },
      { __typename: "ResourceAction", label: "Add", url: "tovoapp://offers", icon: "PLUS_SIGN" },
      { __typename: "WaveAction", label: "Wave" } as never,
    ],
  });
  expect(screen.getAllByRole("button").map(({ props }) => props.accessibilityLabel)).toEqual([
    "Unmute video",
    "Add",
  ]);
});

test("the first logo's looks hold for all", async () => {
  const logo = (fallbackText: string | undefined, size: "XL" | "S") => ({
    image: { fallbackText },
    logoDisplayHints: { size, borderRadius: "ROUNDED_SQUARE" as const },
  });
  await show({ logos: [logo("Fern", "XL"), logo("Olive", "S")] });
  for (const initial of ["F", "O"]) {
    expect(screen.getByText(initial, { includeHiddenElements: true }).parent).toHaveStyle({
      width: 72,
      borderRadius: 12,
    });
  }
});
