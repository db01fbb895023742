import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import type { AutomaticDiscount } from "./automaticDiscount";
import { BaseCard } from "./BaseCard";
import { getConstraintText } from "./constraintTexts";
import { useOpenDiscountedProducts } from "./useOpenDiscountedProducts";

interface Props {
  discount: Pick<AutomaticDiscount, "shortDescription" | "constraints" | "discountClass">;
  rezeId: string;
}

/** A discount that the checkout takes off by itself. One on single products leads to them. */
export function AutomaticDiscountCard({ discount, rezeId }: Props) {
  const { colors } = useTheme();
  const { openDiscountedProducts } = useOpenDiscountedProducts(rezeId);
  const conditions = discount.constraints?.map(getConstraintText).join(", ");

  const leadsToProducts = discount.discountClass === "PRODUCT";
  return (
    <BaseCard
      title={discount.shortDescription ?? ""}
      subtitle={t("AutomaticDiscountLabel.AutomaticallyAppliedInBag")}
      onPress={leadsToProducts ? openDiscountedProducts : undefined}
      FooterComponent={
        (conditions || leadsToProducts) && (
          <VStack gap="space-12">
            {conditions && (
              <Text variant="caption" color="bg-overlay-fixed-light-75">
                {conditions}
              </Text>
            )}
            {leadsToProducts && (
              <Button
                variant="blurred"
                text={t("Marketing.AutomaticDiscount.CTA")}
                style={{ backgroundColor: colors["bg-overlay-fixed-light-20"] }}
                onPress={openDiscountedProducts}
              />
            )}
          </VStack>
        )
      }
    />
  );
}
