import type { ReactElement, ReactNode } from "react";
import { FlatList } from "react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { PageType } from "@/core/currentPage/pageType";
import { calculateGridItemPosition } from "@/core/lib/gridPosition";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing, type SpacingToken } from "@/shared/components/theme/sizes";
import { BaseLayout } from "./BaseLayout";
import { NextPageFooter } from "./NextPageFooter";
import { type FetchNextPage, useNextPage } from "./useNextPage";

interface Props<Item> {
  data: readonly Item[];
  renderGridItem: (cell: { item: Item; xPos: number; yPos: number }) => ReactNode;
  screenName: PageType;
  headerOptions?: { title?: string | null; subtitle?: string | null };
  /** The first page is on its way. */
  loading: boolean;
  LoadingComponent?: ReactNode;
  error?: unknown;
  onRetry?: () => void;
  ListEmptyComponent?: ReactElement;
  hasNextPage: boolean;
  onEndReached: FetchNextPage;
  /** From the end, in visible lengths. */
  onEndReachedThreshold?: number;
  spaceBetweenItems?: Exclude<SpacingToken, "auto">;
  verticalSpaceBetweenItems?: Exclude<SpacingToken, "auto">;
  useGutters?: boolean;
}

/** A screen of cards in two columns, page by page; one column with very large text. */
export function PaginatedGridScreen<Item>({
  data,
  renderGridItem,
  screenName,
  headerOptions,
  loading,
  LoadingComponent = <TovoSpinner size="l" />,
  error,
  onRetry,
  ListEmptyComponent,
  hasNextPage,
  onEndReached,
  onEndReachedThreshold = 0.75,
  spaceBetweenItems = "space-8",
  verticalSpaceBetweenItems = "space-24",
  useGutters: hasGutters = false,
}: Props<Item>) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { tabBarHeight } = useBottomTabBarContext();
  const itemsPerRow = isAccessibleFontScale ? 1 : 2;
  const nextPage = useNextPage(onEndReached);
  const { title, subtitle } = headerOptions ?? {};
  const gutter = hasGutters ? Spacing["screen-margin"] : 0;

  const body = () => {
    if (loading)
      return <Box paddingHorizontal={hasGutters ? "screen-margin" : "space-0"}>{LoadingComponent}</Box>;
    if (error && data.length === 0) return <QueryErrorView refetch={onRetry} />;
    if (data.length === 0 && ListEmptyComponent) return ListEmptyComponent;
    return (
      <FlatList
        key={itemsPerRow}
        data={data}
        numColumns={itemsPerRow}
        keyExtractor={(_, index) => String(index)}
        columnWrapperStyle={itemsPerRow > 1 && { gap: Spacing[spaceBetweenItems] }}
        contentContainerStyle={{
          gap: Spacing[verticalSpaceBetweenItems],
          paddingHorizontal: gutter,
          paddingTop: Spacing["space-8"],
          paddingBottom: tabBarHeight + Spacing["space-24"],
        }}
        renderItem={({ item, index }) => (
          // An unfinished row keeps its card's width.
          <Box flex={1} maxWidth={itemsPerRow > 1 ? "50%" : "100%"}>
            {renderGridItem({ item, ...calculateGridItemPosition({ index, itemsPerRow }) })}
          </Box>
        )}
        onEndReached={() => hasNextPage && nextPage.reachEnd()}
        onEndReachedThreshold={onEndReachedThreshold}
        ListFooterComponent={
          hasNextPage ? (
            <NextPageFooter hasFailed={nextPage.hasFailed} onRetry={nextPage.tryAgain}>
              <TovoSpinner size="l" />
            </NextPageFooter>
          ) : undefined
        }
      />
    );
  };
  return (
    <BaseLayout screenName={screenName}>
      <NavigationHeader
        titleComponent={
          <Box>
            <Text
              variant="navigationTitle"
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
              accessibilityRole="header"
            >
              {title}
            </Text>
            {!!subtitle && (
              <Text variant="caption" color="text-secondary" numberOfLines={1}>
                {subtitle}
              </Text>
            )}
          </Box>
        }
      />
      <VirtualizedTrackingProvider>{body()}</VirtualizedTrackingProvider>
    </BaseLayout>
  );
}
