import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";

/** Leads to the orders of who has bought all they may. */
export function ProductDetailsViewOrdersButton() {
  const { quantityLimits, showDropSection } = useProductDetails();
  const navigation = useTovoNavigation();
  if (quantityLimits.value.remaining !== 0 || showDropSection.value) return null;
  return (
    <Box marginTop="space-16" paddingHorizontal="screen-margin">
      <Button
        testID="QuantityLimitViewOrders"
        variant="tertiary"
        size="l"
        text={t("Products.QuantityLimit.ViewOrders")}
        onPress={() => navigation.navigate("Orders", { screen: "Orders.Index" })}
      />
    </Box>
  );
}
