import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import type { CartLine } from "@/features/cart/data/cart";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";

interface Request {
  productName: string;
  /** Absent for a subscription that only the store's own checkout knows. */
  sellingPlanAllocation?: CartLine["sellingPlanAllocation"];
  originalPrice?: MoneyV2 | null;
}

/** Tells how often a subscription comes and what each delivery costs. */
export function useCartSubscriptionSheet() {
  const showSheet = useSheet();
  const show = useCallback(
    (request: Request) => {
      const header = { title: t("Cart.Subscriptions.DetailsSheet.Title"), subtitle: request.productName };
      const isNative = "sellingPlanAllocation" in request;
      showSheet(() => (isNative ? <Details {...request} /> : <AtCheckout />), { header });
    },
    [showSheet],
  );
  return { show };
}

const AtCheckout = () => (
  <Box paddingHorizontal="screen-margin" paddingBottom="space-24">
    <Text>{t("Cart.Subscriptions.DetailsSheet.DetailsAtCheckout")}</Text>
  </Box>
);

function Details({ sellingPlanAllocation, originalPrice }: Request) {
  const { sellingPlan, price } = sellingPlanAllocation ?? {};
  const rows = [
    [t("Cart.Subscriptions.DetailsSheet.Delivery"), sellingPlan?.name],
    [t("Cart.Subscriptions.DetailsSheet.Price"), price && formatMoneyV2(price)],
    [t("Cart.Subscriptions.DetailsSheet.OneTimePrice"), originalPrice && formatMoneyV2(originalPrice)],
  ].filter((row): row is [string, string] => Boolean(row[1]));
  return (
    <Box paddingHorizontal="screen-margin" paddingBottom="space-24" gap="space-12">
      {rows.map(([label, value]) => (
        <HStack key={label} justifyContent="space-between" gap="space-12">
          <Text color="text-secondary">{label}</Text>
          <Text variant="bodyLargeBold" flexShrink={1}>
            {value}
          </Text>
        </HStack>
      ))}
    </Box>
  );
}
