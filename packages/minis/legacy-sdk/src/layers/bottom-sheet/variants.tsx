import { Grid, ProductCardGrid } from "@app/minis-sdk";
import type { ComponentProps, ComponentType } from "react";
import {
  FlatList,
  type FlatListProps,
  ScrollView,
  type ScrollViewProps,
  SectionList,
  type SectionListProps,
} from "react-native";
import { useConst } from "@/core/state/hooks";
import { type ScrollingBody, SheetBody, scrollToTop } from "./SheetBody";
import { type BottomSheetSettings, useBottomSheet } from "./useBottomSheet";

// Each kind of body has a hook, whose sheet can be placed apart from what moves it, and a component.

type GridProps<Item> = ComponentProps<typeof Grid<Item>>;
type ProductCardGridProps<Product extends { id: string }> = ComponentProps<typeof ProductCardGrid<Product>>;

/** What a body takes as long as nobody knows its items. */
// biome-ignore lint/suspicious/noExplicitAny: lists take items of any kind.
type Any = any;

function useSheetWith<BodyProps>(Body: ComponentType<Any>, settings: BottomSheetSettings) {
  const { BottomSheet, scrollRef, onScroll, ...sheet } = useBottomSheet<ScrollingBody>({
    ...settings,
    scrollToTop,
  });
  const drawBody = (props: BodyProps) => (
    <BottomSheet>
      <SheetBody {...{ Body, scrollRef, onScroll }} bodyProps={props as object} />
    </BottomSheet>
  );
  // The first one stays: the body keeps what it has while its owner draws again.
  return { Sheet: useConst(() => drawBody), sheet };
}

interface SheetWithProps extends BottomSheetSettings {
  Body: ComponentType<Any>;
}

function SheetWith({ Body, snapPoints, onDismiss, variant, headerText, ...body }: SheetWithProps) {
  const { Sheet } = useSheetWith<object>(Body, { snapPoints, onDismiss, variant, headerText });
  return <Sheet {...body} />;
}

export function useFlatListBottomSheet<Item = Any>(settings: BottomSheetSettings) {
  const { Sheet, sheet } = useSheetWith<FlatListProps<Item>>(FlatList, settings);
  return { ...sheet, FlatListBottomSheet: Sheet };
}
export const FlatListBottomSheet = <Item,>(props: BottomSheetSettings & FlatListProps<Item>) => (
  <SheetWith Body={FlatList} {...props} />
);

export function useGridBottomSheet<Item = Any>(settings: BottomSheetSettings) {
  const { Sheet, sheet } = useSheetWith<GridProps<Item>>(Grid, settings);
  return { ...sheet, GridBottomSheet: Sheet };
}
export const GridBottomSheet = <Item,>(props: BottomSheetSettings & GridProps<Item>) => (
  <SheetWith Body={Grid} {...props} />
);

export function useProductCardGridBottomSheet<Product extends { id: string } = Any>(
  settings: BottomSheetSettings,
) {
  const { Sheet, sheet } = useSheetWith<ProductCardGridProps<Product>>(ProductCardGrid, settings);
  return { ...sheet, ProductCardGridBottomSheet: Sheet };
}
export const ProductCardGridBottomSheet = <Product extends { id: string }>(
  props: BottomSheetSettings & ProductCardGridProps<Product>,
) => <SheetWith Body={ProductCardGrid} {...props} />;

export function useScrollViewBottomSheet(settings: BottomSheetSettings) {
  const { Sheet, sheet } = useSheetWith<ScrollViewProps>(ScrollView, settings);
  return { ...sheet, ScrollViewBottomSheet: Sheet };
}
/** For long texts: a sheet whose children scroll. */
export const ScrollViewBottomSheet = (props: BottomSheetSettings & ScrollViewProps) => (
  <SheetWith Body={ScrollView} {...props} />
);

export function useSectionListBottomSheet<Item = Any>(settings: BottomSheetSettings) {
  const { Sheet, sheet } = useSheetWith<SectionListProps<Item>>(SectionList, settings);
  return { ...sheet, SectionListBottomSheet: Sheet };
}
export const SectionListBottomSheet = <Item,>(props: BottomSheetSettings & SectionListProps<Item>) => (
  <SheetWith Body={SectionList} {...props} />
);
