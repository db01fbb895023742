import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";

/** Lies behind a row that is swiped away to remove it. */
export const RemovedBackground = () => (
  <Card flex={1} backgroundColor="bg-fill-critical" alignItems="flex-end" justifyContent="center">
    <VStack alignItems="center">
      <Icon name="delete" color="text-fixed-light" />
      <Text variant="subtitle" color="text-fixed-light">
        {t("Account.AccountDetails.Remove")}
      </Text>
    </VStack>
  </Card>
);
