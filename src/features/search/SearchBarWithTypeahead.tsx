import { type ReactNode, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { TovoCashHeaderButton } from "@/features/rewards/TovoCashHeaderButton";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { SearchField } from "@/shared/components/search-input/SearchField";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { useSearchBarFontStyle } from "@/shared/components/search-input/useSearchBarFontStyle";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { FiltersState } from "./filters/filtersState";
import { SearchTypeahead } from "./SearchTypeahead";
import { placeholderForMode } from "./searchModes";
import { useNavigateToSearch } from "./useNavigateToSearch";

interface Props {
  /** Default: that of a search among all products. */
  placeholder?: string;
  /** What the input holds at first. */
  currentSearchQuery?: string;
  /** Filters of the searches that start here. */
  initialFiltersState?: FiltersState;
  hideCashButton?: boolean;
  /** For a bar that does not stand under the status bar. */
  removeInsets?: boolean;
  /** Default "bg-fill". */
  backgroundColor?: ColorToken;
  /** The typeahead is open from the start. */
  shouldShowOnMount?: boolean;
  /** The user has closed the typeahead. */
  onCancel?: () => void;
  /** The screen's content under the bar. The typeahead covers it. */
  children?: ReactNode;
}

/** A screen's search bar. A press opens the typeahead over the screen's content. */
export function SearchBarWithTypeahead({
  placeholder = placeholderForMode(),
  currentSearchQuery = "",
  initialFiltersState,
  hideCashButton = false,
  removeInsets = false,
  backgroundColor = "bg-fill",
  shouldShowOnMount = false,
  onCancel,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const fontStyle = useSearchBarFontStyle();
  const [isOpen, setIsOpen] = useState(shouldShowOnMount);
  const [query, setQuery] = useState(currentSearchQuery);
  const { getPageType } = useCurrentPageData();
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  const close = () => {
    setIsOpen(false);
    setQuery(currentSearchQuery);
    onCancel?.();
  };
  const search = () => {
    const wanted = query.trim();
    if (!wanted) return;
    close();
    // The results of this one are in front already.
    if (wanted === currentSearchQuery) return;
    navigateToSearch({
      filtersState: { ...initialFiltersState, query: wanted },
      referralPageType: getPageType(),
      referrer: SearchReferrer.SearchBar,
    });
  };

  return (
    <Box flex={children || isOpen ? 1 : undefined} backgroundColor={backgroundColor}>
      <HStack
        alignItems="center"
        gap="space-8"
        paddingHorizontal="screen-margin"
        paddingBottom="space-8"
        style={{ paddingTop: 8 + (removeInsets ? 0 : top) }}
      >
        <Box flex={1}>
          {isOpen ? (
            <SearchInput
              autoFocus
              value={query}
              onChangeText={setQuery}
              onSubmitEditing={search}
              placeholder={placeholder}
            />
          ) : (
            <Touchable feedback="opacity" accessibilityRole="search" onPress={() => setIsOpen(true)}>
              <SearchField>
                <Text
                  style={fontStyle}
                  color={query ? "text" : "text-placeholder"}
                  flex={1}
                  numberOfLines={1}
                >
                  {query || placeholder}
                </Text>
              </SearchField>
            </Touchable>
          )}
        </Box>
        {isOpen && <TextButton onPress={close}>{t("Search.Cancel")}</TextButton>}
        {!isOpen && !hideCashButton && <TovoCashHeaderButton variant="pill" />}
      </HStack>
      <Box flex={children || isOpen ? 1 : undefined}>
        {children}
        {isOpen && <SearchTypeahead query={query} onClose={close} />}
      </Box>
    </Box>
  );
}
