import { t } from "@/core/i18n/translator";
import { formatMoneyV2, multiplyMoneyV2, parseValue } from "@/core/money";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ReturnWish } from "./RequestReturn";
import { ReturnFinancialSummaryDocument, type ReturnFinancialSummaryQuery } from "./requestReturn.generated";

interface Props {
  orderId: string;
  wishes: ReadonlyMap<string, ReturnWish>;
}

type Summary = NonNullable<ReturnFinancialSummaryQuery["returnFinancialSummary"]>;

/** What the user gets back for what they have chosen. */
export function ReturnFinancialSummary({ orderId, wishes }: Props) {
  const returnLineItems = [...wishes].map(([sourceLineItemId, { quantity }]) => ({
    sourceLineItemId,
    quantity,
  }));
  const { data, error } = useQuery(ReturnFinancialSummaryDocument, {
    variables: { orderId, returnLineItems },
    // It depends on the day, and on what has been returned since.
    fetchPolicy: "no-cache",
  });
  const summary = data?.returnFinancialSummary;
  if (error || (data && !summary)) return null;
  return (
    <VStack gap="space-16">
      <VStack gap="space-24">
        <Line name="ItemSubtotal" testID="subtotal" amount={summary?.returnSubtotal} />
        <Line name="Taxes" testID="taxes" amount={summary?.returnTotalTax} />
        <Line
          name="RestockingFee"
          testID="restocking-fee"
          amount={summary?.restockingFeeSubtotal}
          canBeFree
        />
        <Line
          name="ShippingFee"
          testID="shipping-fee"
          amount={summary?.returnShippingFeeSubtotal}
          canBeFree
        />
      </VStack>
      <Divider variant="list_divider" />
      <Line name="EstimatedTotal" testID="total" amount={summary?.returnTotal} isTotal />
      <Divider variant="list_divider" />
    </VStack>
  );
}

interface LineProps {
  name: string;
  testID: string;
  /** What comes back is negative here, as the server sends it. */
  amount: Summary["returnTotal"] | undefined;
  canBeFree?: boolean;
  isTotal?: boolean;
}

function Line({ name, testID, amount, canBeFree = false, isTotal = false }: LineProps) {
  const { flexDirection } = useTextScaleSettings();
  const isFree = canBeFree && parseValue(amount?.amount) === 0;
  return (
    <Box flexDirection={flexDirection} justifyContent="space-between" gap="space-8">
      <Text variant={isTotal ? "bodyTitleLarge" : "bodyTitleSmall"}>
        {t(`RequestReturn.FinancialSummary.${name}`)}
      </Text>
      {amount ? (
        <Text
          testID={`return-financial-summary-item-${testID}`}
          variant={isTotal ? "bodyTitleLarge" : "bodySmall"}
        >
          {isFree ? t("RequestReturn.FinancialSummary.Free") : formatMoneyV2(multiplyMoneyV2(amount, -1))}
        </Text>
      ) : (
        <PlaceholderBox isText width="22%" height={isTotal ? 22 : 18} />
      )}
    </Box>
  );
}
