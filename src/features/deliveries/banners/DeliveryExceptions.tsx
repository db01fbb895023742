import { StyleSheet } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType, UiComponentType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { SnowflakeOverlay } from "@/shared/components/motion/SnowflakeOverlay";
import { Text } from "@/shared/components/text/Text";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import { DeliveryBannerIcon } from "./DeliveryBannerIcon";
import type { DeliveryNoticesFragment } from "./deliveryBanners.generated";
import { type ExceptionBanner, exceptionBanner } from "./exceptionBanners";

/** What happened to the package on its way, such as a delay, and what the user can do about it. */
export function DeliveryExceptions({ delivery }: { delivery: DeliveryNoticesFragment }) {
  return delivery.exceptions
    ?.flatMap((exception) => {
      const banner = exceptionBanner(exception, hasArrived(delivery.status));
      return banner ? { exception, banner } : [];
    })
    .map((shown, index) => (
      <InformativeBanner key={shown.exception.id} deliveryId={delivery.id} index={index} {...shown} />
    ));
}

const buttonText = (name: string) => t(`DeliveryScreen.DeliveryExceptions.InformativeBannerButton.${name}`);

interface BannerProps {
  deliveryId: string;
  exception: NonNullable<DeliveryNoticesFragment["exceptions"]>[number];
  banner: ExceptionBanner;
  index: number;
}

function InformativeBanner({ deliveryId, exception, banner, index }: BannerProps) {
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
  const { name, title = name, button, isWeather } = banner;
  const { actionUrl } = exception;
  const textColor = isWeather ? "text-fixed-light" : "text";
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
      <Box
        {...DELIVERY_CARD_LOOK}
        borderWidth={1}
        overflow="hidden"
        padding="space-16"
        gap="space-12"
        testID={isWeather ? name : `${name}Banner`}
      >
        {isWeather && <Weather />}
        <HStack alignItems="center" gap="space-12">
          {isWeather ? (
            <DeliveryBannerIcon
              name="cloud"
              iconColor="text-fixed-light"
              containerColor="bg-overlay-fixed-dark-20"
            />
          ) : (
            <DeliveryBannerIcon name="exclamation-circle" />
          )}
          <VStack flex={1}>
            <Text variant="bodyTitleSmall" color={textColor}>
              {t(`DeliveryScreen.DeliveryExceptions.${title}.Title`)}
            </Text>
            <Text variant="bodySmall" color={textColor} opacity={0.7}>
              {t(`DeliveryScreen.DeliveryExceptions.${name}.Description`)}
            </Text>
          </VStack>
        </HStack>
        {button && actionUrl && (
          <Button
            variant="secondary"
            text={buttonText(button === "carrier" ? "VisitCarrier" : "Text")}
            accessibilityLabel={buttonText("Text")}
            onPress={() => manage(actionUrl)}
          />
        )}
      </Box>
    </TrackingPixel>
  );
}

const Weather = () => (
  <Box style={StyleSheet.absoluteFill} overflow="hidden" backgroundColor="bg-fill-fixed-dusk">
    <SnowflakeOverlay color="bg-overlay-fixed-light-20" />
  </Box>
);
