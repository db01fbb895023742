import type { DeliveryTimeService } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import { CarrierAvatar } from "@/features/orders/cards/CarrierAvatar";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { SvgUriWithCache } from "@/shared/components/images/SvgUriWithCache";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useCopyToClipboard } from "@/shop/orders/useCopyToClipboard";
import type { DeliveryCarrierFragment } from "./deliveryCarrier.generated";

interface Props {
  delivery: DeliveryCarrierFragment;
}

/** Who brings the package, and under which number they know it. */
export function DeliveryCarrierCard({ delivery }: Props) {
  const { id, mailClass, timeService, carrierActions, tracker } = delivery;
  const { trackingCode, carrierInfo: carrier } = tracker ?? {};
  const copy = useCopyToClipboard({
    text: trackingCode,
    pageType: PageType.Delivery,
    toastMsg: t("DeliveryScreen.Carrier.Copied"),
  });
  // An empty number hides the card too: it is what the carrier says.
  if (!(trackingCode ?? carrier?.id)) return null;

  const brandLogo = carrier?.brandTheme?.logo;
  const isBranded = !!brandLogo?.url;
  return (
    <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-12" testID="DeliveryCarrierCard">
      {isBranded && <BrandLogo logo={brandLogo} carrierName={carrier?.name} />}
      <HStack alignItems="center" gap="space-12">
        {carrier && !isBranded && <CarrierAvatar carrier={carrier} size="m" borderRadius="radius-12" />}
        <VStack flex={1}>
          <HStack alignItems="center" columnGap="space-8" flexWrap="wrap">
            <Text variant="bodyTitleSmall" flexShrink={1}>
              {mailClass ?? carrier?.name}
            </Text>
            <DeliveryCarrierTimeService deliveryTimeService={timeService} />
          </HStack>
          {trackingCode && (
            <Text variant="bodySmall" color="text-secondary">
              {trackingCode}
            </Text>
          )}
        </VStack>
        {trackingCode && (
          <IconButton
            name="copy"
            variant="text"
            color="text"
            accessibilityLabel={t("DeliveryScreen.Carrier.Copy")}
            onPress={() => void copy()}
          />
        )}
      </HStack>
      {carrierActions?.map((action, index) => (
        <DeliveryCarrierAction
          key={action.id}
          deliveryId={id}
          carrierId={carrier?.id}
          action={action}
          index={index}
        />
      ))}
    </Box>
  );
}

interface LogoProps {
  logo: ImageRecord;
  carrierName: string | null | undefined;
}

const LOGO_HEIGHT = 32;
const LOGO_MAX_WIDTH = 180;

/** A carrier's own lettering, as a picture or a drawing. */
function BrandLogo({ logo: { url, width, height }, carrierName }: LogoProps) {
  const ratio = width && height ? width / height : LOGO_MAX_WIDTH / LOGO_HEIGHT;
  const size = { width: Math.min(LOGO_HEIGHT * ratio, LOGO_MAX_WIDTH), height: LOGO_HEIGHT };
  return (
    <Box accessible accessibilityRole="image" accessibilityLabel={carrierName ?? undefined}>
      {/\.svg(?:\?|$)/i.test(url) ? (
        <SvgUriWithCache uri={url} {...size} preserveAspectRatio="xMinYMid meet" />
      ) : (
        <FastImageBox source={{ uri: url }} resizeMode="contain" {...size} />
      )}
    </Box>
  );
}

/** While nothing is known of the package. */
export const DeliveryCarrierCardSkeleton = () => (
  <HStack
    {...DELIVERY_CARD_LOOK}
    padding="space-16"
    gap="space-12"
    alignItems="center"
    testID="CarrierCardSkeleton"
  >
    <PlaceholderBox width={42} height={42} borderRadius="radius-12" />
    <VStack flex={1} gap="space-4">
      <PlaceholderBox isText width={120} height={20} />
      <PlaceholderBox isText width={160} height={20} />
    </VStack>
    <PlaceholderBox width={24} height={24} borderRadius="radius-4" />
  </HStack>
);

const timeServices: Partial<Record<DeliveryTimeService, string>> = {
  AFTERNOON: "Afternoon",
  EVENING: "Evening",
  MORNING: "Morning",
  SATURDAY: "Saturday",
  SUNDAY: "Sunday",
  WEEKDAY: "Weekday",
  WEEKEND: "Weekend",
};

/** When the carrier comes, if that was paid for. */
function DeliveryCarrierTimeService(props: { deliveryTimeService: DeliveryTimeService | null }) {
  const name = props.deliveryTimeService && timeServices[props.deliveryTimeService];
  if (!name) return null;
  return (
    <Box
      borderRadius="radius-4"
      overflow="hidden"
      backgroundColor="bg-fill-secondary"
      paddingHorizontal="space-4"
      paddingVertical="space-2"
    >
      <Text variant="badge">{t(`DeliveryAttributes.DeliveryTimeService.${name}`)}</Text>
    </Box>
  );
}

interface ActionProps {
  deliveryId: string;
  carrierId: string | undefined;
  action: NonNullable<DeliveryCarrierFragment["carrierActions"]>[number];
  index: number;
}

/** A page of the carrier's, such as one that takes instructions for the driver. */
function DeliveryCarrierAction({ deliveryId, carrierId, action, index }: ActionProps) {
  const { id, rel, href, label } = action;
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  const about = {
    entityId: id,
    entityType: OrderEntityType.DeliveryCarrierAction,
    entityFeatures: JSON.stringify({ carrierId, deliveryId }),
    sectionId: deliveryId,
    yPos: index,
  };
  const reportSeen = useImpression(() => ({ type: "order_entity_impression", ...about }));
  if (!href || !label) return null;
  return (
    <TrackingPixel id={`delivery-carrier-action-${id}-${rel}`} onImpression={reportSeen}>
      <Button
        testID={`DeliveryCarrierAction-${id}`}
        variant={index === 0 ? "primary" : "secondary"}
        text={label}
        onPress={() => {
          reportEvent({
            type: "order_entity_interaction",
            interactionType: InteractionType.DeliveryCarrierActionTapped,
            ...about,
          });
          void openInAppLink(href);
        }}
      />
    </TrackingPixel>
  );
}
