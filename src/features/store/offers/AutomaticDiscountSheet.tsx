import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { AutomaticDiscount } from "./automaticDiscount";
import { getConstraintText } from "./constraintTexts";

interface Props {
  discount: AutomaticDiscount;
  /** Shows the products that it is for. */
  onPress?: () => void;
  dismissSheet: () => void;
}

/** What the checkout takes off by itself, and on which conditions. */
export const AutomaticDiscountSheet = ({ discount, onPress, dismissSheet }: Props) => (
  // Very large text needs more room than there is.
  <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
    <Box
      testID="AUTOMATIC_DISCOUNT_SHEET"
      paddingHorizontal="screen-margin"
      paddingBottom="space-16"
      gap="space-8"
    >
      <Text variant="sectionTitle" textAlign="left" accessibilityRole="header">
        {discount.description}
      </Text>
      <Text>{t("AutomaticDiscountLabel.AutomaticallyAppliedInBag")}</Text>
      {discount.constraints?.map((constraint) => (
        <HStack key={`${constraint.type}:${constraint.text}`} testID="DISCOUNT_CONSTRAINT" gap="space-8">
          <Text color="text-secondary">•</Text>
          <Text color="text-secondary" flex={1}>
            {getConstraintText(constraint)}
          </Text>
        </HStack>
      ))}
    </Box>
    {discount.discountClass === "PRODUCT" && (
      <CallToActionButton
        size="l"
        variant="secondary"
        marginBottom="space-16"
        testID="DISCOUNT_ACTION_BUTTON"
        action={{
          text: t("Marketing.AutomaticDiscount.CTA"),
          onPress() {
            onPress?.();
            dismissSheet();
          },
        }}
      />
    )}
  </ScrollView>
);
