import { signal } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { FlatList, useWindowDimensions } from "react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { SectionProductActions } from "@/features/feed/actions/ProductActionsProvider";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import { FeedCard } from "@/features/feed/layouts/FeedCard";
import { isRecentlyViewed } from "@/features/feed/legacy/vocabulary";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import type { ContentNode } from "@/features/feed/types";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { NextPageFooter } from "@/navigation/chrome/NextPageFooter";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { EmptySection } from "./EmptySection";
import { FeedSectionScreenPlaceholder } from "./FeedSectionScreenPlaceholder";
import { useFeedSectionDetailQuery } from "./useFeedSectionDetailQuery";

interface FeedSectionParams {
  /** The section's global id. */
  sectionGid: string;
}

/** A section on its own belongs to none. */
const noFeed = signal(undefined);

const MARGIN = Spacing["screen-margin"];
const GAP = Spacing["space-8"];

/** All of one section that a feed shows a part of. */
export function FeedSectionScreen() {
  const { sectionGid } = useRoute().params as FeedSectionParams;
  const detail = useFeedSectionDetailQuery({ id: sectionGid });
  const measured = useReactivePerformanceMeasurePropsSignal(detail);
  const title = detail.header.value?.title;
  useEventBusConsumer({
    eventId: "recently_viewed_product_removed",
    observer: () => {
      if (isRecentlyViewed(sectionGid)) void detail.queryActions.refetch().catch(showQueryError);
    },
  });
  return (
    <BaseLayout screenName={PageType.FeedSection} performanceMeasurePropsSignal={measured}>
      <NavigationHeader
        titleComponent={
          title ? (
            <Text variant="navigationTitle" numberOfLines={1} accessibilityRole="header">
              {title}
            </Text>
          ) : undefined
        }
      />
      <FeedProvider pageType={PageType.FeedSection} pageValue={sectionGid} feedId={noFeed}>
        <VirtualizedTrackingProvider>
          <SectionGrid detail={detail} sectionGid={sectionGid} />
        </VirtualizedTrackingProvider>
      </FeedProvider>
    </BaseLayout>
  );
}

interface GridProps extends FeedSectionParams {
  detail: ReturnType<typeof useFeedSectionDetailQuery>;
}

function SectionGrid({ detail, sectionGid }: GridProps) {
  const { width } = useWindowDimensions();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { tabBarHeight } = useBottomTabBarContext();
  const nextPage = useNextPage(detail.queryActions.fetchMore);
  const refetch = () => void detail.queryActions.refetch().catch(showQueryError);
  const section = detail.section.value;
  const nodes: readonly ContentNode[] = detail.items.value?.nodes ?? [];

  const isTriedAgain = !section && detail.refetching.value;
  if (detail.loading.value || isTriedAgain) return <FeedSectionScreenPlaceholder />;
  if (!section && detail.error.value) return <ErrorPage onCTAPress={refetch} />;
  if (!section || nodes.length === 0) return <EmptySection sectionId={sectionGid} />;

  const columns = isAccessibleFontScale ? 1 : 2;
  const cardWidth = Math.floor((width - 2 * MARGIN - (columns - 1) * GAP) / columns);
  return (
    <FeedSectionProvider section={section} fillsScreen>
      <SectionProductActions>
        <FlatList
          key={columns}
          testID="section-cards"
          data={nodes}
          numColumns={columns}
          keyExtractor={(_, index) => String(index)}
          columnWrapperStyle={columns > 1 && { gap: GAP }}
          contentContainerStyle={{
            paddingHorizontal: MARGIN,
            paddingTop: GAP,
            paddingBottom: tabBarHeight + MARGIN,
            gap: Spacing["space-16"],
          }}
          renderItem={({ item, index }) => (
            <Box width={cardWidth}>
              <FeedCard item={item} width={cardWidth} index={index} listLength={nodes.length} />
            </Box>
          )}
          onScroll={detail.onScroll}
          onEndReached={nextPage.reachEnd}
          onRefresh={refetch}
          refreshing={detail.refetching.value}
          ListFooterComponent={
            <NextPageFooter hasFailed={nextPage.hasFailed} onRetry={nextPage.tryAgain}>
              {detail.loadingMore.value && <TovoSpinner size="l" />}
            </NextPageFooter>
          }
        />
      </SectionProductActions>
    </FeedSectionProvider>
  );
}
