import type { ReadonlySignal } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { useWindowDimensions } from "react-native";
import { useCampaignAttributionTracking } from "@/analytics/attribution/useCampaignAttributionTracking";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { adsLandingFeedArgs } from "@/navigation/links/ads";
import { Box } from "@/shared/components/box/Box";
import { FadeHeader } from "@/shared/components/gradient/FadeHeader";
import { statusBarHeight } from "@/shared/components/layout/statusBarHeight";
import { GoneView } from "./GoneView";
import { useFallbackIfEmpty } from "./useFallbackIfEmpty";
import { useFeedScreen } from "./useFeedScreen";

export interface AdsLandingParams {
  adToken?: string;
  displayType: "product" | "merchant";
  productId?: string;
  rezeHandle?: string;
  /** The product's own page. */
  webUrl?: string;
}

/** Where an ad's link leads: a feed about its product or store, and else the plain page of it. */
export function AdsLandingScreen() {
  const params = useRoute().params as AdsLandingParams;
  const { displayType, productId, rezeHandle } = params;
  const { feedProps, measured } = useFeedScreen({
    id: "ads_landing",
    args: JSON.stringify(adsLandingFeedArgs(params)),
    initialPageSize: 1,
    pageType: PageType.AdsLanding,
  });
  const { interactive, error } = feedProps;
  const { height } = useWindowDimensions();
  const { isLeaving } = useFallbackIfEmpty(feedProps, params);

  return (
    <BaseLayout
      screenName={PageType.AdsLanding}
      performanceMeasurePropsSignal={measured}
      renderAfterInteraction={false}
    >
      <CampaignAttributionTracking
        displayType={displayType}
        sourceId={displayType === "product" ? productId : rezeHandle}
        interactive={interactive}
        error={error}
      />
      <FadeHeader />
      <Feed
        {...feedProps}
        onRefresh={undefined}
        hideEmptyState={isLeaving.value}
        // For those who come back from the plain page.
        errorComponent={
          error.value ? (
            <ErrorPage feedId={feedProps.feedId} onCTAPress={feedProps.queryActions.refetch} />
          ) : (
            <Box justifyContent="center" height={0.7 * height}>
              <GoneView />
            </Box>
          )
        }
        containerTopPadding={statusBarHeight}
        sectionBackgroundColor="transparent"
      />
    </BaseLayout>
  );
}

interface TrackingProps {
  displayType: string;
  sourceId?: string;
  interactive: ReadonlySignal<boolean>;
  error: ReadonlySignal<unknown>;
}

function CampaignAttributionTracking({ displayType, sourceId, interactive, error }: TrackingProps) {
  useCampaignAttributionTracking({
    pageType: PageType.AdsLanding,
    pageValue: `${displayType}:${sourceId}`,
    isLoaded: interactive,
    error,
  });
  return null;
}
