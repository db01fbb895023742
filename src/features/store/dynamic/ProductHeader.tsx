import { SearchKind } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { FiltersBar } from "@/features/store/filters/FiltersBar";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const atTheEnd = { flexGrow: 1, justifyContent: "flex-end", paddingLeft: 0 } as const;

/** Over all of a store's products, with what narrows them. */
export const ProductHeader = () => (
  <HStack alignItems="center" gap="space-16" paddingLeft="screen-margin" paddingBottom="space-16">
    <Text variant="subtitle" accessibilityRole="header">
      {t("Store.CategoryTabBar.NoCategoriesTitle")}
    </Text>
    <Box flex={1}>
      <FiltersBar
        searchKind={SearchKind.REZE_STORE_PRODUCT_SEARCH}
        variant="store"
        removePaddingBottom
        containerStyle={atTheEnd}
      />
    </Box>
  </HStack>
);
