import type { ReactNode } from "react";
import { SearchBarWithTypeahead } from "@/features/search/SearchBarWithTypeahead";
import { ScreenStateContext } from "@/features/search/screenState";
import { defaultFilters, placeholderForMode, SearchMode } from "@/features/search/searchModes";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { useHasTabBar } from "@/navigation/tabs/BottomTabBarContext";
import { HeaderAction } from "@/shared/components/header/HeaderAction";
import { Icon } from "@/shared/components/icons/Icon";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useActivityAction } from "./useActivityAction";

const amongOffers = { currentScreenState: { searchMode: SearchMode.TovoCashOffers } };

/** Around the offers: a bar that searches the shops with offers alone, also in the searches that follow. */
export function BoostedShopsSearchBarHeader({ children }: { children: ReactNode }) {
  const hasTabBar = useHasTabBar();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const activity = useActivityAction();
  const bar = (
    <SearchBarWithTypeahead
      hideCashButton
      hideWemboButton
      removeInsets={!hasTabBar}
      placeholder={placeholderForMode(SearchMode.TovoCashOffers)}
      initialFiltersState={defaultFilters(SearchMode.TovoCashOffers)}
      rightActions={
        activity && (
          <HeaderAction {...activity}>
            <Icon name="tovo-cash" size={isAccessibleFontScale ? "xxl" : "m"} />
          </HeaderAction>
        )
      }
    >
      {children}
    </SearchBarWithTypeahead>
  );
  return (
    <ScreenStateContext value={amongOffers}>
      {hasTabBar ? bar : <UnderStatusBar>{bar}</UnderStatusBar>}
    </ScreenStateContext>
  );
}
