import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import { type SharedValue, useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { SearchField } from "@/shared/components/search-input/SearchField";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { useSearchBarFontStyle } from "@/shared/components/search-input/useSearchBarFontStyle";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { TovoCashHeaderButton } from "@/shop/rewards/TovoCashHeaderButton";
import { SearchBar } from "./bars/SearchBar";
import { SimilarToPlaceholder } from "./bars/SimilarToPlaceholder";
import { useCloseOnBack } from "./bars/useCloseOnBack";
import { useTypeaheadOpening } from "./bars/useTypeaheadOpening";
import { WemboButton } from "./bars/WemboButton";
import type { FiltersState } from "./filters/filtersState";
import { placeholderForMode } from "./searchModes";
import { SearchTypeaheadContainer } from "./typeahead/SearchTypeaheadContainer";
import { useNavigateToSearch } from "./useNavigateToSearch";

interface Props {
  /** Default: that of a search among all products. */
  placeholder?: string;
  /** Pictures of the products that the results resemble, in place of the placeholder. */
  similarTo?: readonly ImageRecord[];
  /** What the input holds until the user types. */
  currentSearchQuery?: string;
  /** Filters of the searches that start here. */
  initialFiltersState?: FiltersState;
  hideCashButton?: boolean;
  /** Leaves out the way to the shopping assistant. */
  hideWemboButton?: boolean;
  /** Stand at the end of the bar, until the user searches. */
  rightActions?: ReactNode;
  /** For a bar that does not stand under the status bar. */
  removeInsets?: boolean;
  /** Default "bg-fill". */
  backgroundColor?: ColorToken;
  /** Lays the bar over the content. Its background is transparent at 0 and opaque at 1. */
  backgroundTransparencyAnimation?: SharedValue<number>;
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
  similarTo,
  currentSearchQuery = "",
  initialFiltersState,
  hideCashButton = false,
  hideWemboButton = false,
  rightActions,
  removeInsets = false,
  backgroundColor = "bg-fill",
  backgroundTransparencyAnimation: opacity,
  shouldShowOnMount = false,
  onCancel,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  const fontStyle = useSearchBarFontStyle();
  const [query, setQuery] = useState(currentSearchQuery);
  const { getPageType } = useCurrentPageData();
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });

  const { isOpen, isThere, showing, ...opening } = useTypeaheadOpening({ isOpenAtFirst: shouldShowOnMount });
  const open = () => {
    // Not before: while it fades out, the typeahead would begin anew.
    setQuery(currentSearchQuery);
    opening.open();
  };
  const close = () => {
    opening.close();
    onCancel?.();
  };
  useCloseOnBack(isOpen, close);

  const search = (text: string) => {
    const wanted = text.trim();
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

  const typeaheadStyle = useAnimatedStyle(() => ({ opacity: showing.get() }));
  const backgroundStyle = useAnimatedStyle(() => ({
    opacity: Math.max(opacity?.get() ?? 1, showing.get()),
  }));
  const isOnPicture = useDerivedValue(() => !!opacity && opacity.get() < 0.5 && !isOpen, [opacity, isOpen]);
  const isOnTransparentBackground = opacity && isOnPicture;
  const flex = children || isOpen ? 1 : undefined;
  const content = (
    <Box flex={flex} {...hideFromAccessibility(isOpen)}>
      {children}
    </Box>
  );

  return (
    <Box flex={flex} backgroundColor={opacity ? undefined : backgroundColor}>
      {opacity && <Box style={StyleSheet.absoluteFill}>{content}</Box>}
      <Box>
        {opacity && (
          <ReanimatedBox
            backgroundColor={backgroundColor}
            style={[StyleSheet.absoluteFill, backgroundStyle]}
          />
        )}
        <SearchBar
          insetTop={removeInsets ? 0 : top}
          onCancel={isOpen ? close : undefined}
          rightElement={
            !isOpen && (
              <>
                {rightActions}
                {!hideWemboButton && <WemboButton />}
                {!hideCashButton && <TovoCashHeaderButton variant="pill" />}
              </>
            )
          }
        >
          {isOpen ? (
            <SearchInput
              autoFocus
              value={query}
              onChangeText={setQuery}
              onSubmitEditing={() => search(query)}
              placeholder={placeholder}
            />
          ) : (
            <Touchable feedback="opacity" accessibilityRole="search" onPress={open}>
              <SearchField isOnTransparentBackground={isOnTransparentBackground}>
                {!currentSearchQuery && similarTo?.length ? (
                  <SimilarToPlaceholder images={similarTo} />
                ) : (
                  <Text
                    style={fontStyle}
                    color={currentSearchQuery ? "text" : "text-placeholder"}
                    flex={1}
                    numberOfLines={1}
                  >
                    {currentSearchQuery || placeholder}
                  </Text>
                )}
              </SearchField>
            </Touchable>
          )}
        </SearchBar>
      </Box>
      <Box flex={flex} pointerEvents="box-none">
        {!opacity && content}
        {isThere && (
          <ReanimatedBox
            backgroundColor="bg-fill"
            pointerEvents={isOpen ? "auto" : "none"}
            style={[StyleSheet.absoluteFill, typeaheadStyle]}
          >
            <SearchTypeaheadContainer
              searchQuery={query}
              initialFiltersState={initialFiltersState}
              onSearch={search}
              onDone={close}
            />
          </ReanimatedBox>
        )}
      </Box>
    </Box>
  );
}
