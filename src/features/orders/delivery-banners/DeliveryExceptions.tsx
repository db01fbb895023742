import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/orders/delivery-screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { DeliveryNoticesFragment } from "./deliveryBanners.generated";
import { exceptionBanner } from "./exceptionBanners";

/** What happened to the package on its way, such as a delay, and what the user can do about it. */
export function DeliveryExceptions({ delivery }: { delivery: DeliveryNoticesFragment }) {
  return delivery.exceptions?.map((exception, index) => (
    <ExceptionBanner key={exception.id} deliveryId={delivery.id} exception={exception} index={index} />
  ));
}

interface BannerProps {
  deliveryId: string;
  exception: NonNullable<DeliveryNoticesFragment["exceptions"]>[number];
  index: number;
}

function ExceptionBanner({ deliveryId, exception, index }: BannerProps) {
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  const reportSeen = useImpression(() => ({
    type: "order_entity_impression",
    entityId: deliveryId,
    entityType: OrderEntityType.Delivery,
    sectionId: UiComponentType.ExceptionBanner,
    entityFeatures: exception.id,
    yPos: index,
  }));
  const banner = exceptionBanner(exception);
  if (!banner) return null;

  const { name, title = name, button } = banner;
  const { actionUrl } = exception;
  const isWeather = exception.subType === "WEATHER_DELAY";
  const manage = (url: string) => {
    reportEvent({
      type: "order_entity_interaction",
      entityId: exception.id,
      entityType: OrderEntityType.DeliveryException,
      interactionType: InteractionType.DeliveryExceptionManageButtonTapped,
      interactionValue: deliveryId,
      entityStatus: url,
      entityFeatures: JSON.stringify(exception),
      sectionId: UiComponentType.ExceptionBanner,
      yPos: index,
    });
    void openInAppLink(url);
  };
  return (
    <TrackingPixel id={`exception-banner-${deliveryId}-${exception.id}`} onImpression={reportSeen}>
      <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-12" testID={`${name}Banner`}>
        <HStack alignItems="center" gap="space-12">
          <Box padding="space-8" borderRadius="radius-max" backgroundColor="bg-fill-secondary">
            <Icon name={isWeather ? "cloud" : "exclamation-circle"} size="m" color="text" />
          </Box>
          <VStack flex={1}>
            <Text variant="bodyTitleSmall">{t(`DeliveryScreen.DeliveryExceptions.${title}.Title`)}</Text>
            <Text variant="bodySmall" color="text-secondary">
              {t(`DeliveryScreen.DeliveryExceptions.${name}.Description`)}
            </Text>
          </VStack>
        </HStack>
        {button && actionUrl && (
          <Button
            variant="secondary"
            text={t(
              `DeliveryScreen.DeliveryExceptions.InformativeBannerButton.${button === "carrier" ? "VisitCarrier" : "Text"}`,
            )}
            onPress={() => manage(actionUrl)}
          />
        )}
      </Box>
    </TrackingPixel>
  );
}
