import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import type { StoreOfferFragment } from "@/features/store/page/store.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { BaseCard } from "./BaseCard";
import { getConstraintText } from "./constraintTexts";

type AutomaticDiscount = Extract<StoreOfferFragment, { __typename: "AutomaticDiscount" }>;

interface Props {
  discount: Pick<AutomaticDiscount, "shortDescription" | "constraints" | "discountClass">;
  rezeId: string;
}

/** A discount that the checkout takes off by itself. One on single products leads to them. */
export function AutomaticDiscountCard({ discount, rezeId }: Props) {
  const { colors } = useTheme();
  const { reportEvent } = useQuillet();
  const { entityClicked } = useBuyerEvent();
  const navigation = useTovoNavigation();
  const conditions = discount.constraints?.map(getConstraintText).join(", ");

  const open = () => {
    const clicked = {
      entityType: EntityType.ProductGroup,
      entityId: "discounted_product_section",
      sectionId: "",
      brokerId: safeParseInt(rezeId),
      xPos: 0,
      yPos: 0,
    };
    reportEvent({ type: "entity_recommendation_clicks", ...clicked });
    entityClicked(clicked);
    navigation.navigate("Store.ProductListing", { rezeId, pageValue: rezeId, extraSavings: true });
  };
  const leadsToProducts = discount.discountClass === "PRODUCT";
  return (
    <BaseCard
      title={discount.shortDescription ?? ""}
      subtitle={t("AutomaticDiscountLabel.AutomaticallyAppliedInBag")}
      onPress={leadsToProducts ? open : undefined}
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
                onPress={open}
              />
            )}
          </VStack>
        )
      }
    />
  );
}
