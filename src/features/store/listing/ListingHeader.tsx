import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { SearchBar } from "@/features/search/bars/SearchBar";
import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { BackButton } from "@/shared/components/header/BackButton";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { HStack } from "@/shared/components/layout/Stack";
import { SearchField } from "@/shared/components/search-input/SearchField";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  /** Of the store. */
  name?: string | null;
  onSearchPress: () => void;
}

/** Says what of the store is listed. A press searches there for something else. */
export function ListingHeader({ name, onSearchPress }: Props) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { query } = useProductSearch().selectedFilters;
  return (
    <SearchBar insetTop={top}>
      <HStack alignItems="center" gap="space-8">
        {goBack && (
          <Box marginLeft="-space-8">
            <BackButton onPress={goBack} />
          </Box>
        )}
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t("Store.Search.Open")}
          style={{ flex: 1 }}
          onPress={onSearchPress}
        >
          <Box {...accessibilityParams("split text inside box with single accessibilityLabel")}>
            <SearchField>
              <Text
                variant="bodyLarge"
                color={query ? "text" : "text-placeholder"}
                numberOfLines={1}
                flex={1}
              >
                {query ||
                  (name
                    ? t("Store.Search.PlaceholderIn", { rezeName: name })
                    : t("Store.Search.Placeholder"))}
              </Text>
            </SearchField>
          </Box>
        </Touchable>
      </HStack>
    </SearchBar>
  );
}
