import { type ReactNode, useCallback, useMemo } from "react";
import type { NativeScrollEvent } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PagedListScreen, type PagedListScreenProps } from "./PagedListScreen";

interface ListSection<Item> {
  key: string;
  data: readonly Item[];
}

interface ItemRow<Item, Section> {
  key: string;
  section: Section;
  item: Item;
  index: number;
}
type Row<Item, Section> = ItemRow<Item, Section> | { key: string; section: Section; element: ReactNode };

interface Props<Item, Section extends ListSection<Item>>
  extends Omit<
    PagedListScreenProps<Row<Item, Section>>,
    "data" | "renderItem" | "keyExtractor" | "getItemType" | "onScroll"
  > {
  data: readonly Section[];
  keyExtractor: (item: Item, section: Section) => string;
  renderItem: (row: { item: Item; index: number; section: Section }) => ReactNode;
  /** These two have to stay the same function. A section for which they give nothing has no such row. */
  renderSectionHeader?: (row: { section: Section }) => ReactNode;
  renderSectionFooter?: (row: { section: Section }) => ReactNode;
  /** Why there is nothing to show, if that is so. */
  error?: unknown;
  /** Gets how the list was last scrolled. */
  scrollEvent?: SharedValue<NativeScrollEvent | undefined>;
}

/** A screen of one long list in sections, each with a header and a footer of its own. */
export function SectionListLayout<Item, Section extends ListSection<Item>>({
  data,
  keyExtractor,
  renderItem,
  renderSectionHeader,
  renderSectionFooter,
  error,
  scrollEvent,
  ListEmptyComponent,
  ...list
}: Props<Item, Section>) {
  const rows = useMemo(
    () =>
      data.flatMap((section): Row<Item, Section>[] => {
        const edge = (name: string, element: ReactNode) =>
          element ? [{ key: `${section.key} ${name}`, section, element }] : [];
        return [
          ...edge("header", renderSectionHeader?.({ section })),
          ...section.data.map((item, index) => ({ key: keyExtractor(item, section), section, item, index })),
          ...edge("footer", renderSectionFooter?.({ section })),
        ];
      }),
    [data, keyExtractor, renderSectionHeader, renderSectionFooter],
  );
  const keepScroll = useCallback(
    (event: NativeScrollEvent) => {
      "worklet";
      scrollEvent?.set(event);
    },
    [scrollEvent],
  );
  return (
    <PagedListScreen
      {...list}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={(row) => ("element" in row ? row.key : row.section.key)}
      renderItem={({ item: row }) => {
        if ("element" in row) return row.element;
        const { item, index, section } = row;
        return renderItem({ item, index, section });
      }}
      onScroll={scrollEvent && keepScroll}
      ListEmptyComponent={error ? <QueryErrorView refetch={list.onRefresh} /> : ListEmptyComponent}
    />
  );
}
