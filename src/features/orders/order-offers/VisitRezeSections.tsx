import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { ActionItem } from "@/features/orders/order-page/ActionItem";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useStorefrontWebViewPreloadExperiment } from "@/shop/storefront/useStorefrontWebViewPreloadExperiment";
import type { OrderOnStoreSiteFragment, OrderVisitSectionFragment } from "./orderOffers.generated";
import { useVisitRezeSection } from "./useVisitRezeSection";

type VisitProps = { section: OrderVisitSectionFragment & { id: string } };

export function VisitRezeActionSection({ section }: VisitProps) {
  const { onPress } = useVisitRezeSection({ section });
  if (!section.reze) return null;
  return (
    <Box marginBottom="space-24">
      <ActionItem
        label={t("OrderManagement.VisitRezeActionSection.Title", { rezeName: section.reze.name })}
        onPress={onPress}
      />
    </Box>
  );
}

export function VisitRezeButtonSection({ section }: VisitProps) {
  const { onPress, preloadStore } = useVisitRezeSection({ section });
  const { enabled: loadsAhead } = useStorefrontWebViewPreloadExperiment();
  if (!section.reze) return null;
  return (
    <TrackingPixel
      id="visit-reze"
      onImpression={() => {
        if (loadsAhead) preloadStore();
      }}
    >
      <Box marginTop="space-8" marginHorizontal="screen-margin">
        <Button
          variant="tertiary"
          text={t("OrderManagement.VisitRezeButtonSection.Title")}
          accessibilityLabel={t("OrderManagement.VisitRezeButtonSection.A11yLabel", {
            rezeName: section.reze.name,
          })}
          onPress={onPress}
        />
      </Box>
    </TrackingPixel>
  );
}

/** Opens the order as the store's own site shows it. */
export function VisitExternalOrderButtonSection({ section }: { section: OrderOnStoreSiteFragment }) {
  const { entityPressed } = useFeedTracking();
  const openInAppLink = useOpenInAppLink();
  const text = t("OrderManagement.VisitExternalOrderButtonSection.Title", { rezeName: section.reze?.name });
  return (
    <Box marginTop="space-8" marginHorizontal="screen-margin">
      <Button
        variant="tertiary"
        text={text}
        accessibilityLabel={text}
        right={<Icon name="arrow-right-corner" size="l" color="text" />}
        iconMargin="space-4"
        onPress={() => {
          entityPressed();
          if (section.externalOrderUrl) void openInAppLink(section.externalOrderUrl);
        }}
      />
    </Box>
  );
}
