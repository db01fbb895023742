/*
 * Checks the grid, the shelf and the space below a section. Most sections start as server data and
 * go through toFeedSections, so the layouts get the fields that the feed itself derives. The tests
 * render one section and then rerender with another, which is how a reused row meets its next
 * section.
 */
import { ContentItemSize } from "@app/schema";
import { fireEvent, screen } from "@testing-library/react-native";
import { FlatList, Text } from "react-native";
import { registerFeedCard } from "@/features/feed/registry";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { renderApp } from "@/testing/renderApp";
import { getSectionPaddingBottom } from "./getSectionPaddingBottom";
import { ListSection } from "./ListSection";
import { ShelfSection } from "./ShelfSection";

// Registered once for the whole file. The text names both id and index, so a test can tell which
// card was drawn and in which place.
registerFeedCard("OrderTrackerCard", ({ item, index }) => <Text>{`${item.id} at ${index}`}</Text>);
const cards = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ __typename: "OrderTrackerCard", id: `${id}` }) as const);

/**
 * The given fields are spread last and can replace the defaults, including the items.
 */
function list(nodes: readonly ServerContentNode[], section?: Partial<ServerSection<"ListSection">>) {
  const server = { __typename: "ListSection", id: "s", items: { nodes }, ...section } as const;
  return toFeedSections([server])[0] as FeedSection<"ListSection">;
}
/** In the order of the page: "-" for a line, and the cards' texts. */
const drawn = () =>
  screen
    .getByTestId("ListSectionInner")
    .children.map((child) =>
      typeof child !== "string" && child.props.testID === "ListSectionItem" ? child.children.length : "-",
    );

// In the drawn list, each number counts the views inside one grid item, so 1 is a card that was
// drawn.
test("lines separate the rows of a grid", async () => {
  const { rerender } = await renderApp(
    <ListSection section={list(cards(5), { displayHints: { options: ["DIVIDER_LINE"] } })} />,
  );
  // Two cards per row, with a line before the third and the fifth. A filler would also read as
  // "-", but a last row with a single card has none.
  expect(drawn()).toEqual([1, 1, "-", 1, 1, "-", 1]);
  await rerender(<ListSection section={list(cards(5))} />);
  expect(drawn()).toEqual([1, 1, 1, 1, 1]);
});

test("a card without a view leaves the others in their places; a grid without cards leaves no decoration", async () => {
  const decorated = { displayHints: { cardDecoration: "OFFER_CART_BRANDED_1" } } as const;
  // No view is registered here for the first card. The other has id "0" but index 1, so "0 at 1"
  // shows that the empty place still counts.
  const nodes = [{ __typename: "ViewAllCard" } as const, ...cards(1)];
  const { rerender } = await renderApp(<ListSection section={list(nodes, decorated)} />);
  expect(screen.getByText("0 at 1")).toBeVisible();
  expect(screen.getByTestId("feed-card-middle-decoration")).toBeVisible();
  await rerender(<ListSection section={list([], decorated)} />);
  expect(screen.queryByTestId("feed-card-middle-decoration")).toBeNull();
});

test("a shelf that was scrolled begins anew when its row shows another section", async () => {
  // The spy still calls the real method; it only records the calls.
  const scrollToOffset = jest.spyOn(FlatList.prototype, "scrollToOffset");
  const shelf = (id: string) => {
    const server = { __typename: "ShelfSection", id, items: { nodes: cards(3) } } as const;
    return <ShelfSection section={toFeedSections([server])[0] as FeedSection<"ShelfSection">} />;
  };
  const { rerender } = await renderApp(shelf("a"));
  // Any offset above 0 makes the shelf remember section "a" as scrolled.
  await fireEvent.scroll(screen.getByTestId("SHELF"), { nativeEvent: { contentOffset: { x: 300, y: 0 } } });
  // The section object is new but its id is not, and the shelf's effect depends on the id alone.
  await rerender(shelf("a"));
  expect(scrollToOffset).not.toHaveBeenCalled();
  await rerender(shelf("b"));
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: false });
});

// The last row has an override and no metadata, so the override must win before the item size is
// looked at.
test.each([
  [{ grouped: false }, undefined, "section-gap"],
  [{ grouped: true, metadata: { itemSize: ContentItemSize.S } }, undefined, "space-12"],
  [{ grouped: true, metadata: { itemSize: ContentItemSize.M } }, undefined, "space-16"],
  [{ grouped: true }, "space-0", "space-0"],
] as const)("below the section %j with %s stands %s", (section, override, padding) => {
  expect(getSectionPaddingBottom(section, override)).toBe(padding);
});
