import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { SearchBar } from "@/features/search/bars/SearchBar";
import { useCloseOnBack } from "@/features/search/bars/useCloseOnBack";
import { RezeSearchSheetContent } from "@/features/search/in-store/RezeSearchSheetContent";
import { useRezeRecentSearches } from "@/features/search/in-store/useRezeRecentSearches";
import { BottomTabBarBackgroundColorSetter } from "@/navigation/tabs/BottomTabBarBackgroundColorSetter";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useTheme } from "@/shared/components/theme/theme";
import { useNavigateToProductListing } from "@/shop/store/useNavigateToProductListing";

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
  const { barStyle, colors } = useTheme();
  const [query, setQuery] = useState(initialQuery);
  const { navigateToProductListing } = useNavigateToProductListing();
  const { addRecentRezeSearch } = useRezeRecentSearches({ rezeId });
  const { send } = useActions(() => ({
    close: onClose,
    searchFor(text: string) {
      const wanted = text.trim();
      if (!wanted) return;
      addRecentRezeSearch(wanted);
      onClose();
      // The results of this one are in front already.
      if (wanted !== initialQuery) {
        navigateToProductListing({ rezeId, query: wanted, initialQuery: wanted });
      }
    },
  }));
  useCloseOnBack(true, onClose);

  // A layout animation would begin with a hidden view, which browsers don't let take the focus.
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1, FADE_ANIMATION)), [opacity]);
  const appearing = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <ReanimatedBox backgroundColor="bg-fill" zIndex={10} style={[StyleSheet.absoluteFill, appearing]}>
      <FocusAwareStatusBar animated barStyle={barStyle} />
      <BottomTabBarBackgroundColorSetter backgroundColor={colors["bg-fill"]} />
      <SearchBar insetTop={top} onCancel={onClose}>
        <SearchInput
          autoFocus
          value={query}
          onChangeText={setQuery}
          onSubmitEditing={() => send.searchFor(query)}
          placeholder={
            rezeName ? t("Store.Search.PlaceholderIn", { rezeName }) : t("Store.Search.Placeholder")
          }
        />
      </SearchBar>
      <Box flex={1}>
        <RezeSearchSheetContent
          rezeId={rezeId}
          searchQuery={query}
          onSearch={send.searchFor}
          onDone={send.close}
        />
      </Box>
    </ReanimatedBox>
  );
}
