import { effect } from "@preact/signals-react";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, useContext, useEffect } from "react";
import type { LayoutChangeEvent } from "react-native";
import { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { InSightContext } from "@/platform/visibility/IntersectionObserver";
import { Accordion } from "@/shared/components/accordion/Accordion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Spacing } from "@/shared/components/theme/sizes";
import { InnerBanner } from "./InnerBanner";
import { PromotionScreenHeaderTitle } from "./PromotionScreenHeaderTitle";
import type { PromotionHeaderFragment } from "./promotions.generated";
import { useReportPromotionImpression } from "./useReportPromotionImpression";

/** How far the header unfolds, in points. */
export const MAX_CONTENT_HEIGHT = 350;
const FADE = { duration: 350 };
const RISE = 50;

interface Props {
  promotionsScreenHeader: PromotionHeaderFragment | undefined;
  promotionHandle: string;
  pageType: PageType;
  screenName?: string;
  accordionExpanded: SharedValue<boolean>;
  /** A promotion's claim is on its way. */
  claiming: boolean;
  onTitleBarLayout: (event: LayoutChangeEvent) => void;
}

/** A promotion's line, under which the rest of it unfolds. */
export const PromotionsScreenHeader = memo(function PromotionsScreenHeader({
  promotionsScreenHeader,
  promotionHandle,
  pageType,
  screenName,
  accordionExpanded,
  claiming,
  onTitleBarLayout,
}: Props) {
  const { reportEvent } = useQuillet();
  const reportImpression = useReportPromotionImpression();
  const componentId = promotionsScreenHeader?.componentId ?? EntityType.PromotionScreenHeader;

  const isFocused = useScreenFocus();
  const isInSight = useContext(InSightContext);
  useEffect(() => {
    if (!promotionsScreenHeader) return;
    let isSeen = false;
    return effect(() => {
      // It may have taken its place while the user was elsewhere.
      if (isSeen || !isFocused.value || !isInSight.value) return;
      // A screen is drawn before its page view begins.
      const timer = setTimeout(() => {
        isSeen = true;
        reportEvent({
          type: "entity_card_impression",
          entityId: promotionHandle,
          sectionId: "PromotionsScreenHeader",
          entityType: componentId,
          pageType,
          yPos: 0,
        });
        reportImpression({ promotionHandle, componentId, screenName: screenName ?? pageType });
      });
      return () => clearTimeout(timer);
    });
  }, [
    isFocused,
    isInSight,
    reportEvent,
    reportImpression,
    promotionsScreenHeader,
    promotionHandle,
    componentId,
    pageType,
    screenName,
  ]);

  const reportToggle = (isExpanded: boolean) =>
    reportEvent({
      type: "interaction",
      interactionType: isExpanded
        ? InteractionType.PromotionScreenHeaderAccordionExpanded
        : InteractionType.PromotionScreenHeaderAccordionClosed,
      interactionValue: promotionHandle,
      pageType,
      uiComponentDescription: "accordion",
      uiComponentId: componentId,
    });

  const entrance = useAnimatedStyle(() => {
    const opacity = withTiming(accordionExpanded.get() ? 1 : 0, FADE);
    return { opacity };
  });
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(accordionExpanded.get() ? 0 : RISE, FADE) }],
  }));

  const innerBanner = promotionsScreenHeader?.innerBanner;
  return (
    <Accordion isExpanded={accordionExpanded} onChange={reportToggle}>
      <Accordion.Trigger disabled={!innerBanner}>
        <Box onLayout={onTitleBarLayout}>
          <PromotionScreenHeaderTitle promotionsScreenHeader={promotionsScreenHeader} />
        </Box>
      </Accordion.Trigger>
      <Accordion.Content maxHeight={MAX_CONTENT_HEIGHT}>
        {innerBanner && (
          <ReanimatedBox marginBottom="space-16" style={[entrance, rise]}>
            <InnerBanner
              innerBanner={innerBanner}
              claiming={claiming}
              maxHeight={MAX_CONTENT_HEIGHT - Spacing["space-16"]}
            />
          </ReanimatedBox>
        )}
      </Accordion.Content>
    </Accordion>
  );
}, isEqual);
