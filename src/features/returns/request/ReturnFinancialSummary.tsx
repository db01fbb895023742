import { Easing, FadeIn } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, multiplyMoneyV2, parseValue } from "@/core/money";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Divider } from "@/shared/components/layout/Divider";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ReturnFinancialSummaryDocument, type ReturnFinancialSummaryQuery } from "./requestReturn.generated";
import { Unfolding } from "./Unfolding";
import type { ReturnWishes } from "./useReturnWishes";

interface Props {
  orderId: string;
  wishes: ReturnWishes;
}

type Summary = NonNullable<ReturnFinancialSummaryQuery["returnFinancialSummary"]>;

const UNFOLDING = { duration: 420, easing: Easing.inOut(Easing.exp) };

/** What the user gets back for what they have chosen. */
export function ReturnFinancialSummary({ orderId, wishes }: Props) {
  const returnLineItems = [...wishes].map(([sourceLineItemId, { quantity }]) => ({
    sourceLineItemId,
    quantity,
  }));
  const { data, error } = useQuery(ReturnFinancialSummaryDocument, {
    variables: { orderId, returnLineItems },
    skip: wishes.size === 0,
    // It depends on the day, and on what has been returned since.
    fetchPolicy: "no-cache",
  });
  const summary = data?.returnFinancialSummary;
  const isKnownOrAwaited = !!summary || (!data && !error);
  return (
    <Unfolding isOpen={wishes.size > 0 && isKnownOrAwaited} animation={UNFOLDING}>
      <VStack gap="space-16" paddingBottom="space-24">
        <VStack gap="space-24">
          <Line index={0} name="ItemSubtotal" testID="subtotal" amount={summary?.returnSubtotal} />
          <Line index={1} name="Taxes" testID="taxes" amount={summary?.returnTotalTax} />
          <Line
            index={2}
            name="RestockingFee"
            testID="restocking-fee"
            amount={summary?.restockingFeeSubtotal}
            canBeFree
          />
          <Line
            index={3}
            name="ShippingFee"
            testID="shipping-fee"
            amount={summary?.returnShippingFeeSubtotal}
            canBeFree
          />
        </VStack>
        <Divider variant="list_divider" />
        <Line index={4} name="EstimatedTotal" testID="total" amount={summary?.returnTotal} isTotal />
        <Divider variant="list_divider" />
      </VStack>
    </Unfolding>
  );
}

interface LineProps {
  /** Lines come one after another. */
  index: number;
  name: string;
  testID: string;
  /** What comes back is negative here, as the server sends it. */
  amount: Summary["returnTotal"] | undefined;
  canBeFree?: boolean;
  isTotal?: boolean;
}

function Line({ index, name, testID, amount, canBeFree = false, isTotal = false }: LineProps) {
  const { flexDirection } = useTextScaleSettings();
  const isFree = canBeFree && parseValue(amount?.amount) === 0;
  const id = `return-financial-summary-item-${testID}`;
  const text = isFree
    ? t("RequestReturn.FinancialSummary.Free")
    : amount && formatMoneyV2(multiplyMoneyV2(amount, -1));
  return (
    <Box flexDirection={flexDirection} justifyContent="space-between" gap="space-8">
      <Text variant={isTotal ? "bodyTitleLarge" : "bodyTitleSmall"}>
        {t(`RequestReturn.FinancialSummary.${name}`)}
      </Text>
      {text ? (
        <ReanimatedBox
          key={text}
          entering={FadeIn.delay(42 * index)
            .duration(640)
            .easing(Easing.out(Easing.exp))}
        >
          <Text testID={id} variant={isTotal ? "bodyTitleLarge" : "bodySmall"}>
            {text}
          </Text>
        </ReanimatedBox>
      ) : (
        <PlaceholderBox isText testID={`${id}-placeholder`} width="22%" height={isTotal ? 22 : 18} />
      )}
    </Box>
  );
}
