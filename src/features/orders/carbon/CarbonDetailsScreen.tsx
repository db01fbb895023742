import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const TILE = 64;

/** What it means that the emissions of an order's delivery are offset. */
export const CarbonDetailsScreen = () => (
  <ScrollableLayout
    screenName={PageType.Others}
    headerOptions={{ title: t("CarbonDetails.Title"), hasLargeTitle: true }}
  >
    <VStack gap="space-16" paddingTop="space-16">
      <Box
        width={TILE}
        height={TILE}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-20"
        backgroundColor="bg-fill-success-secondary"
      >
        <Icon name="leaf-outline" size="l" color="text-success" />
      </Box>
      <Text>{t("CarbonDetails.Emissions")}</Text>
      <Text>{t("CarbonDetails.Offset")}</Text>
      <Text color="text-secondary">{t("CarbonDetails.Cost")}</Text>
    </VStack>
  </ScrollableLayout>
);
