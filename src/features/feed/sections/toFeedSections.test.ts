import { type ContentItemSize, SectionContentOption, SectionDisplayOption } from "@app/schema";
import type { ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import { elevatedContainerWidth } from "@/features/feed/sizes/sectionLayout";
import type { FeedSection } from "@/features/feed/types";
import { getItemType, rowKeyOf, withRowKeys } from "./listKeys";
import { type FeedSectionOptions, toFeedSections } from "./toFeedSections";

const cards = (count: number): ServerContentNode[] =>
  Array.from({ length: count }, () => ({ __typename: "ViewAllCard" }));

interface Traits {
  group?: string;
  grouped?: boolean;
  options?: SectionDisplayOption[];
}
const common = ({ group, grouped, options }: Traits) => ({
  metadata: { sectionId: group },
  displayHints: { grouped, options },
});
const shelf = (id: string, traits: Traits = {}, itemsInView = 2): ServerSection<"ShelfSection"> => ({
  __typename: "ShelfSection",
  id,
  ...common(traits),
  itemsInView,
  items: { nodes: cards(3) },
});
const grid = (id: string, count: number, traits: Traits = {}, itemsPerRow?: number): ServerSection => ({
  __typename: "ListSection",
  id,
  ...common(traits),
  itemsPerRow,
  items: { nodes: cards(count) },
});
const single = (id: string, traits: Traits = {}): ServerSection => ({
  __typename: "SingleSection",
  id,
  ...common(traits),
  item: cards(1)[0],
});
const unknown = { __typename: "HologramSection", id: "new" } as unknown as ServerSection;

const nodesOf = (section: FeedSection) =>
  section.__typename === "SingleSection" ? [section.item] : (section.items.nodes ?? []);
const only = (section: ServerSection, options?: FeedSectionOptions) =>
  toFeedSections([section], options)[0] as FeedSection;

test("positions count the rows of the sections before, and groups count their own", () => {
  const sections = toFeedSections([
    shelf("a", { group: "a" }),
    unknown,
    grid("b", 5, { group: "b", grouped: true }, 2),
    single("c", { group: "b", grouped: true }),
    shelf("d", { group: "b" }),
    grid("e", 0),
    single("f"),
  ]);
  const positions = sections.map((section) => [section.id, section.yPos, section.absoluteYPos]);
  expect(positions).toEqual([
    ["a", 0, 0],
    ["b", 1, 1],
    ["c", 2, 4],
    ["d", 3, 5],
    ["e", 4, 6],
    ["f", 5, 7],
  ]);
  const lastCards = sections.map((section) => nodesOf(section).at(-1));
  expect(lastCards.map((card) => card && [card.yPos, card.absoluteYPos])).toEqual([
    [0, 0],
    [2, 3],
    [3, 4],
    [0, 5],
    undefined,
    [0, 7],
  ]);
  expect(sections[1]?.trackingId).toBe('{"sectionId":"b","sectionAbsoluteYPos":1}');
});

test("an expandable grid becomes one entry a row, with the header first and the footer last", () => {
  const options = [SectionDisplayOption.EXPANDABLE];
  const section = {
    ...grid("grid", 5, { grouped: true, options }, 2),
    header: { __typename: "SectionGeneralHeader", title: "Teapots" },
    footer: { __typename: "SectionCartFooter" },
  } as const;
  const rows = toFeedSections([section, single("after")]);
  expect(
    rows.map((row) => [
      row.virtual,
      nodesOf(row).length,
      !!row.header,
      !!row.footer,
      !!row.trackingId,
      row.grouped,
    ]),
  ).toEqual([
    [true, 2, true, false, true, true],
    [true, 2, false, false, false, true],
    [true, 1, false, true, false, false],
    [false, 1, false, false, true, false],
  ]);
  expect(rows[3]?.absoluteYPos).toBe(3);
  expect(new Set(withRowKeys(rows).map(rowKeyOf)).size).toBe(4);
  expect(toFeedSections([grid("without a number", 5, { options })])).toHaveLength(1);
});

const { SCREEN_SIZE_HALF, ELEVATED, IMAGE } = SectionDisplayOption;
const sized = (section: ServerSection, itemSize: ContentItemSize): ServerSection => ({
  ...section,
  metadata: { itemSize },
});
const carousel = {
  ...shelf("carousel"),
  displayHints: { contentHints: { options: [SectionContentOption.CAROUSEL] } },
};

// In containers of 400 points.
test.each<[string, ServerSection, FeedSectionOptions, number]>([
  ["a grid of 2", grid("", 4), {}, (400 - 40 - 8) / 2],
  ["a grid with narrow margins", grid("", 4), { dynamicHeightsEnabled: true }, (400 - 16 - 8) / 2],
  ["a grid with very large text", grid("", 4), { isAccessibleFontScale: true }, 360],
  ["a shelf", shelf(""), {}, (400 - 20 - 16 - 16) / 2],
  ["a shelf of half the screen", shelf("", { options: [SCREEN_SIZE_HALF] }), {}, (400 - 36 - 20) / 2.5],
  ["one small card in view", sized(shelf("", {}, 1), "S"), {}, 400 - 20 - 50 - 8],
  ["a carousel", carousel, {}, 400 - 20 - 100 - 8],
  ["a single card", single(""), {}, 360],
  ["a section framed as a card", single("", { options: [ELEVATED] }), {}, 400 - 32 - 40],
  ["a medium single card", sized(single(""), "M"), {}, 0.85 * 400 - 40],
])("the card's width in %s", (_case, section, options, width) => {
  expect(only(section, { containerWidth: 400, ...options }).cardWidth).toBeCloseTo(width);
});

test("looks follow the display options", () => {
  const half = shelf("half", { options: [SCREEN_SIZE_HALF] });
  expect(only(half)).toMatchObject({ itemsInView: 2.5, height: "HALF" });
  expect(only(half, { isAccessibleFontScale: true }).height).toBeUndefined();
  expect(only(shelf("three", { options: [SCREEN_SIZE_HALF] }, 3))).toMatchObject({ itemsInView: 3 });
  expect(only(single("dark", { options: [ELEVATED, IMAGE] }))).toMatchObject({
    hasDarkTheme: true,
    cardWidth: elevatedContainerWidth() - 40,
  });
  expect(only(single("flat", { options: [IMAGE] })).hasDarkTheme).toBe(false);
});

test("what surrounds the cards is kept if the app knows its kind", () => {
  const hologram = { __typename: "Hologram" } as never;
  const entryPoint = { __typename: "MiniVideoCollectionV2EntryPoint", entryPointLabel: { text: "Watch" } };
  expect(only({ ...single("new"), header: hologram, footer: hologram, action: hologram })).toMatchObject({
    header: undefined,
    footer: undefined,
    action: undefined,
  });
  expect(only({ ...single("mini"), action: entryPoint as never }).action).toMatchObject({
    label: { text: "Watch" },
  });
});

test("loaded sections stay the same objects when a page is appended, unless they changed", () => {
  const [first, second] = [shelf("first"), grid("second", 4)];
  const before = toFeedSections([first, second]);
  const after = toFeedSections([{ ...first }, second, single("third")]);
  expect(after[0]).not.toBe(before[0]);
  expect(after[1]).toBe(before[1]);
});

test("rows are recycled by kind, items and options", () => {
  const section = shelf("", { options: [ELEVATED] });
  const metadata = { itemTypes: ["ProductCard"] };
  expect(getItemType(only({ ...section, metadata }))).toBe("ShelfSection-ProductCard-ELEVATED");
});
