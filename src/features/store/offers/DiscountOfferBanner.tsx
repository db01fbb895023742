import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Card, DEFAULT_CARD_BORDER_RADIUS } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { type ColorToken, type TextVariant, useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { type OfferedDiscount, useDiscountOfferSheet } from "./useDiscountOfferSheet";

export interface ShownDiscountOffer {
  id: string;
  discount?: OfferedDiscount | null;
}

interface Props {
  offer: ShownDiscountOffer;
  color?: ColorToken;
  /** Comes with each new function too. */
  onMount?: () => void;
  /** One centred line without a card. */
  chromeless?: boolean;
  textVariant?: TextVariant;
}

/** What a purchase earns in one line; a press tells the conditions. */
export function DiscountOfferBanner({
  offer: { discount },
  color = "text",
  onMount,
  chromeless = false,
  textVariant = "bodyTitleSmall",
}: Props) {
  const { show } = useDiscountOfferSheet();
  const { borderRadii } = useTheme();
  useEffect(() => {
    onMount?.();
  }, [onMount]);
  if (!discount) return null;

  const text = { variant: textVariant, color, children: discount.description } as const;
  const icon = <Icon name="about" size="l" color={color} />;
  return (
    <Touchable
      testID="DISCOUNT_OFFER_BANNER"
      accessibilityRole="button"
      accessibilityLabel={discount.description ?? undefined}
      accessibilityHint={t("Marketing.OfferBanner.A11yHint")}
      onPress={() => show(discount)}
      style={{ borderRadius: borderRadii[DEFAULT_CARD_BORDER_RADIUS] }}
    >
      {chromeless ? (
        <HStack
          alignItems="center"
          justifyContent="center"
          paddingVertical="space-4"
          paddingHorizontal="space-16"
        >
          <Text {...text} textAlign="center" marginRight="space-4" flexShrink={1} />
          {icon}
        </HStack>
      ) : (
        <Card
          flexDirection="row"
          alignItems="center"
          gap="space-16"
          borderWidth={0}
          backgroundColor="bg-fill-secondary"
        >
          <Text {...text} flex={1} textAlign="left" />
          {icon}
        </Card>
      )}
    </Touchable>
  );
}
