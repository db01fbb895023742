import { type ComponentType, type ReactElement, type ReactNode, type Ref, useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListHandle, RecyclingListProps } from "@/shared/components/recycling-list/types";
import { BaseLayout, type BaseLayoutProps } from "./BaseLayout";
import { ListFooter } from "./ListFooter";
import { ScreenHeader, type ScreenHeaderOptions } from "./ScreenHeader";
import { useListContentContainerStyle } from "./useListContentContainerStyle";
import { type FetchNextPage, type NextPage, useNextPage } from "./useNextPage";

export interface PagedListScreenProps<Item>
  extends Omit<BaseLayoutProps, "children">,
    Pick<
      RecyclingListProps<Item>,
      | "data"
      | "renderItem"
      | "extraData"
      | "keyExtractor"
      | "estimatedItemSize"
      | "getItemType"
      | "keyboardDismissMode"
      | "onEndReachedThreshold"
      | "onScroll"
    > {
  ref?: Ref<RecyclingListHandle>;
  /** Without them the stack's own header stays as it is. */
  headerOptions?: ScreenHeaderOptions;
  ListHeaderComponent?: ReactElement;
  /** The first rows are on their way. */
  loading?: boolean;
  LoadingComponent?: ReactElement | ComponentType;
  ListEmptyComponent?: ReactElement;
  /** After the last row. */
  ListFooterComponent?: ReactNode;
  hasNextPage?: boolean;
  /** May be called again while the page is on its way. */
  onEndReached?: FetchNextPage;
  /** Without it the list can't be pulled. */
  onRefresh?: () => void;
  refreshing?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A screen of one long list that comes page by page. */
export function PagedListScreen<Item>({
  ref,
  headerOptions,
  data,
  ListHeaderComponent,
  loading = false,
  LoadingComponent,
  ListEmptyComponent,
  ListFooterComponent,
  hasNextPage = false,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onRefresh,
  refreshing = false,
  contentContainerStyle,
  useGutters,
  renderItem,
  extraData,
  keyExtractor,
  estimatedItemSize,
  getItemType,
  keyboardDismissMode,
  onScroll,
  ...layout
}: PagedListScreenProps<Item>) {
  const isEmpty = data.length === 0;
  // All rows so far have left the list, or don't belong in it: the next ones are still to be seen.
  const isLookingFurther = isEmpty && hasNextPage;
  const nextPage = useNextPage(onEndReached);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a further page can be without any, too.
  useEffect(() => {
    if (isLookingFurther) void nextPage.reachEnd();
  }, [isLookingFurther, data]);
  const header = headerOptions && <ScreenHeader options={headerOptions} />;
  const contentStyle = useListContentContainerStyle({
    contentHasHeader: ListHeaderComponent !== undefined,
    isEmpty,
    contentContainerStyle,
    useGutters,
  });

  if (loading) {
    return (
      <>
        {header}
        <BaseLayout {...layout} useGutters={useGutters}>
          {draw(LoadingComponent)}
        </BaseLayout>
      </>
    );
  }
  return (
    <>
      {header}
      <BaseLayout {...layout}>
        <VirtualizedTrackingProvider>
          <RecyclingList
            ref={ref}
            data={data}
            renderItem={renderItem}
            extraData={extraData}
            keyExtractor={keyExtractor}
            estimatedItemSize={estimatedItemSize}
            getItemType={getItemType}
            keyboardDismissMode={keyboardDismissMode}
            // Or the first press on a row, while the user types above the list, would only close the keyboard.
            keyboardShouldPersistTaps="handled"
            onScroll={onScroll}
            onEndReached={nextPage.reachEnd}
            onEndReachedThreshold={onEndReachedThreshold}
            ListHeaderComponent={ListHeaderComponent}
            ListEmptyComponent={
              <Box flexGrow={1}>
                {isLookingFurther ? (
                  <LookingFurther nextPage={nextPage}>{draw(LoadingComponent)}</LookingFurther>
                ) : (
                  ListEmptyComponent
                )}
              </Box>
            }
            ListFooterComponent={
              <ListFooter
                ListFooterComponent={ListFooterComponent}
                hasNextPage={hasNextPage}
                isEmpty={isEmpty}
                nextPage={nextPage}
              />
            }
            pullToRefresh={onRefresh && { onRefresh, refreshing }}
            contentContainerStyle={contentStyle}
          />
        </VirtualizedTrackingProvider>
      </BaseLayout>
    </>
  );
}

const LookingFurther = ({ nextPage, children }: { nextPage: NextPage; children: ReactNode }) =>
  nextPage.hasFailed.value ? <QueryErrorView refetch={nextPage.tryAgain} /> : children;

function draw(view: ReactElement | ComponentType | undefined): ReactNode {
  if (typeof view !== "function") return view;
  const View = view;
  return <View />;
}
