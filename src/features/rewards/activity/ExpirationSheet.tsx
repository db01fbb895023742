import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { BottomSheetInfoSection } from "./BottomSheetInfoSection";
import { CashSheet } from "./CashSheet";

const text = (key: string) => t(`TovoCash.ActivityRefresh.ExpirationSheet.${key}`);

/** Why cash has left the balance, and where to see it coming. */
export const ExpirationSheet = ({ dismiss }: { dismiss: () => void }) => (
  <CashSheet dismiss={dismiss}>
    <VStack alignItems="center" gap="space-16" paddingHorizontal="screen-margin">
      <CashCoin size={96} isExpired />
      <Text variant="headerNormal" color="text-fixed-light" textAlign="center" accessibilityRole="header">
        {text("Title")}
      </Text>
      <Text variant="bodySmall" color="text-fixed-light" textAlign="center">
        {text("Body")}
      </Text>
      <BottomSheetInfoSection
        items={[
          { icon: "gift", description: text("LastDay") },
          { icon: "clock", description: text("Soon") },
        ]}
      />
    </VStack>
  </CashSheet>
);
