import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, UiComponentType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { ORDER_PAGE_CARD_LOOK } from "@/features/orders/order-details/cardLook";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { OrderOffersFragment } from "./orderOffers.generated";

type Reze = NonNullable<OrderOffersFragment["reze"]>;
type Offer = Extract<NonNullable<Reze["offers"]>[number], { __typename: "DiscountOffer" }>;

interface Props {
  section: OrderOffersFragment;
  orderId: string;
  pageViewUuid: string;
}

/** What the purchase has earned for the next one: a card for each discount. */
export function OffersSection({ section: { reze }, orderId, pageViewUuid }: Props) {
  const { pageType } = useFeedContext();
  const { reportEvent } = useQuillet();
  const { entityPressed } = useFeedTracking();
  const { navigateToStore } = useNavigateToStore();
  if (!reze) return null;

  const about = ({ id }: Offer) => ({
    pageViewUuid,
    brokerId: safeParseInt(reze.id),
    pageType,
    pageValue: orderId,
    entityId: id,
    uiComponentType: UiComponentType.OfferCard,
  });
  const open = (offer: Offer) => {
    entityPressed();
    reportEvent({
      type: "marketing_activity_click",
      ...about(offer),
      interactionValue: InteractionType.OfferCardRezeNowTapped,
    });
    navigateToStore({
      source: pageType,
      params: {
        rezeId: reze.id,
        referralPage: { pageType, pageValue: orderId },
        referralSectionName: "offers",
      },
    });
  };
  return reze.offers?.map(
    (offer) =>
      offer.__typename === "DiscountOffer" && (
        <OfferCard
          key={offer.id}
          offer={offer}
          logoImage={reze.visualTheme?.logoImage}
          onMount={() => reportEvent({ type: "marketing_activity_impression", ...about(offer) })}
          onButtonPress={() => open(offer)}
        />
      ),
  );
}

interface CardProps {
  offer: Offer;
  logoImage?: ImageRecord | null;
  onMount: () => void;
  onButtonPress: () => void;
}

function OfferCard({ offer: { discount }, logoImage, onMount, onButtonPress }: CardProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a card.
  useEffect(onMount, []);
  return (
    <ElevatedBox
      {...ORDER_PAGE_CARD_LOOK}
      marginHorizontal="space-16"
      marginTop="section-gap"
      padding="space-16"
    >
      <VStack gap="space-16">
        <HStack gap="space-12" alignItems="center">
          <Avatar image={logoImage} size="m" />
          <VStack gap="space-2" flex={1}>
            <Text variant="bodyTitleLarge">{discount?.description}</Text>
            {discount?.code && (
              <Text variant="bodySmall" color="text-tertiary">
                {t("OrderManagement.OfferCard.Code", { code: discount.code })}
              </Text>
            )}
          </VStack>
        </HStack>
        <Button variant="secondary" text={t("OrderManagement.OfferCard.Button")} onPress={onButtonPress} />
      </VStack>
    </ElevatedBox>
  );
}
