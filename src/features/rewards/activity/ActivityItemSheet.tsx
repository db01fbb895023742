import { t } from "@/core/i18n/translator";
import { CoinStack } from "@/features/rewards/claim-sheets/CoinStack";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { CashSheet } from "./CashSheet";

interface Props {
  title: string;
  body?: string;
  dismiss: () => void;
}

/** Explains a compensation or a gift. */
export const ActivityItemSheet = ({ title, body, dismiss }: Props) => (
  <CashSheet dismiss={dismiss} closeTestID="activity-item-modal-close">
    <VStack alignItems="center" gap="space-16" paddingHorizontal="screen-margin">
      <CoinStack size={120} />
      <Text variant="headerNormal" color="text-fixed-light" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      {body && (
        <Text variant="bodySmall" color="text-fixed-light" textAlign="center">
          {body}
        </Text>
      )}
      <Button
        testID="activity-item-modal-cta"
        variant="outlined"
        text={t("TovoCash.ActivityRefresh.ActivityItemSheet.CallToAction.text")}
        accessibilityLabel={t("TovoCash.ActivityRefresh.ActivityItemSheet.CallToAction.a11yLabel")}
        onPress={dismiss}
      />
    </VStack>
  </CashSheet>
);
