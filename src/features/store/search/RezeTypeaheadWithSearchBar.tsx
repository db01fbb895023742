import { useState } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useIsScreenFocused } from "@/analytics/impressions/useIsScreenFocused";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { RezeSearchSheetContent } from "@/features/search/in-store/RezeSearchSheetContent";
import { useNavigateToProductListing } from "@/features/store/listing/useNavigateToProductListing";
import { Box } from "@/shared/components/box/Box";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { HStack } from "@/shared/components/layout/Stack";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  rezeId: string;
  rezeName?: string | null;
  /** What the input holds at first. */
  initialQuery?: string;
  onClose: () => void;
}

/** Covers a store's screen while the user types what to look for in the store. */
export function RezeTypeaheadWithSearchBar({ rezeId, rezeName, initialQuery = "", onClose }: Props) {
  const { top } = useSafeAreaInsets();
  const { barStyle } = useTheme();
  const [query, setQuery] = useState(initialQuery);
  const { navigateToProductListing } = useNavigateToProductListing();
  const isScreenFocused = useIsScreenFocused();
  const { send } = useActions(() => ({
    goBack() {
      if (isScreenFocused) onClose();
      return isScreenFocused;
    },
    searchFor(text: string) {
      const wanted = text.trim();
      if (!wanted) return;
      onClose();
      // The results of this one are in front already.
      if (wanted !== initialQuery) {
        navigateToProductListing({ rezeId, query: wanted, initialQuery: wanted });
      }
    },
  }));
  useBackHandler(send.goBack);

  return (
    <Box backgroundColor="bg-fill" zIndex={10} style={StyleSheet.absoluteFill}>
      <FocusAwareStatusBar animated barStyle={barStyle} />
      <HStack
        alignItems="center"
        gap="space-8"
        paddingHorizontal="screen-margin"
        paddingBottom="space-8"
        style={{ paddingTop: 8 + top }}
      >
        <Box flex={1}>
          <SearchInput
            autoFocus
            value={query}
            onChangeText={setQuery}
            onSubmitEditing={() => send.searchFor(query)}
            placeholder={
              rezeName ? t("Store.Search.PlaceholderIn", { rezeName }) : t("Store.Search.Placeholder")
            }
          />
        </Box>
        <TextButton onPress={onClose}>{t("Search.Cancel")}</TextButton>
      </HStack>
      <Box flex={1}>
        <RezeSearchSheetContent rezeId={rezeId} searchQuery={query} onTermPress={send.searchFor} />
      </Box>
    </Box>
  );
}
