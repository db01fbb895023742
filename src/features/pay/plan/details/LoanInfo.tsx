import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2, sumMoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

interface Props {
  loanID?: string | null;
  /** In percent, a year. */
  APR?: string | null;
  orderTotal?: MoneyV2 | null;
  totalInterest?: MoneyV2 | null;
}

/** The loan in figures, as far as they are known. */
export const LoanInfo = ({ loanID, APR, orderTotal, totalInterest }: Props) =>
  !!(loanID || APR || orderTotal || totalInterest) && (
    <Box>
      <Text variant="subtitle" accessibilityRole="header" marginBottom="space-24">
        {t("Pay.InstallmentsDetails.LoanInfo.loanDetails")}
      </Text>
      {!!loanID && <Figure figure="loanID" value={loanID} />}
      {orderTotal && <Figure figure="orderTotal" value={formatMoneyV2(orderTotal)} />}
      {!!APR && <Figure figure="APR" value={`${APR}%`} />}
      {totalInterest && <Figure figure="totalInterest" value={formatMoneyV2(totalInterest)} />}
      {orderTotal && totalInterest && (
        <Figure figure="totalOfPayments" value={formatMoneyV2(sumMoneyV2([orderTotal, totalInterest]))} />
      )}
    </Box>
  );

function Figure({ figure, value }: { figure: string; value: string }) {
  const { flexDirection } = useTextScaleSettings();
  return (
    <Box
      flexDirection={flexDirection}
      justifyContent="space-between"
      columnGap="space-16"
      marginBottom="space-24"
    >
      <Text variant="bodySmall" color="text-tertiary" flexShrink={1}>
        {t(`Pay.InstallmentsDetails.LoanInfo.${figure}`)}
      </Text>
      <Text variant="bodyTitleSmall" flexShrink={1}>
        {value}
      </Text>
    </Box>
  );
}
