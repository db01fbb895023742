import type { ReactElement, ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { GoneView } from "@/features/feed/screens/GoneView";
import { StoreScreenAnnouncementsWrapper } from "@/features/store/announcements/StoreScreenAnnouncementsWrapper";
import { StoreScreenCashSheets } from "@/features/store/cash-sheets/StoreScreenCashSheets";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { StoreColorsProvider } from "@/features/store/colors/StoreColorsProvider";
import { StoreScreenStatusBar } from "@/features/store/colors/StoreScreenStatusBar";
import { StoreThemeProvider } from "@/features/store/colors/StoreThemeProvider";
import { StoreScreenShareOnScreenShot } from "@/features/store/screenshot/StoreScreenShareOnScreenShot";
import { StoreScreenSearchTypeahead } from "@/features/store/search/StoreScreenSearchTypeahead";
import { StoreFeedContextProvider } from "@/features/store/sections/StoreFeedContextProvider";
import { StoreScreenSideEffects } from "@/features/store/visit/StoreScreenSideEffects";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { BottomTabBarBackgroundColorSetter } from "@/navigation/tabs/BottomTabBarBackgroundColorSetter";
import { PlaceholderAccumulator } from "@/observability/screens/PlaceholderAccumulator";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";
import { useStoreScreenContext } from "./context";
import { DataLoadErrorView } from "./DataLoadErrorView";
import { StoreScreenNoEligableProducts } from "./NoEligibleProductsView";
import { SafeAreaWrapper } from "./SafeAreaWrapper";
import { StoreProductSearch } from "./StoreProductSearch";
import { StoreScreenProvider } from "./StoreScreenProvider";
import { noStore } from "./useStorePage";

interface Props {
  /** Floats over the page, whatever there is on it. */
  navigationBar: ReactElement;
  /** While nothing is known of the store. */
  placeholder: ReactElement;
  /** The page itself. At first it may know only who the store is. */
  children: ReactNode;
}

/** What all pages of stores have in common: their data, their colours, and what stands in for a page that can't be. */
export const StoreScreenFrame = (page: Props) => (
  <PlaceholderAccumulator>
    <StoreScreenProvider>
      <StoreColorsProvider>
        <StoreProductSearch>
          <StoreFeedContextProvider>
            <Screen {...page} />
          </StoreFeedContextProvider>
        </StoreProductSearch>
      </StoreColorsProvider>
    </StoreScreenProvider>
  </PlaceholderAccumulator>
);

function Screen(page: Props) {
  const { interactive, error } = useStoreScreenContext();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: "reactive_screen",
  });
  return (
    <StoreThemeProvider>
      <StoreScreenStatusBar />
      <StoreScreenSideEffects />
      <StoreScreenCashSheets />
      <StoreScreenShareOnScreenShot />
      <SafeAreaWrapper>
        <BaseLayout
          screenName={PageType.Store}
          renderAfterInteraction={false}
          performanceMeasurePropsSignal={measured}
        >
          <Layers {...page} />
        </BaseLayout>
      </SafeAreaWrapper>
    </StoreThemeProvider>
  );
}

function Layers({ navigationBar, ...page }: Props) {
  const { colors } = useTheme();
  const { showTypeahead, isReady } = useStoreScreenContext();
  const { adjustedBackgroundColor } = useStoreScreenColors();
  const backgroundColor = adjustedBackgroundColor.value;
  // The search lies over the page, but under the tab bar.
  const behindTabBar = showTypeahead.value ? colors["bg-fill"] : backgroundColor;
  return (
    <Box flex={1} style={{ backgroundColor }}>
      {behindTabBar && <BottomTabBarBackgroundColorSetter backgroundColor={behindTabBar} />}
      <StoreScreenAnnouncementsWrapper>
        <Contents {...page} />
        <Box position="absolute" top={0} left={0} right={0} pointerEvents="box-none">
          {isReady.value && navigationBar}
        </Box>
      </StoreScreenAnnouncementsWrapper>
      <StoreScreenSearchTypeahead />
    </Box>
  );
}

/** What is shown stays, whatever a later request does. */
function Contents({ placeholder, children }: Omit<Props, "navigationBar">) {
  const { reze, isPageShown, error, ineligible, refetch } = useStoreScreenContext();
  if (ineligible.value)
    return (
      <Centered>
        <StoreScreenNoEligableProducts />
      </Centered>
    );
  if (error.value && !reze.value) {
    return (
      <Centered>
        {error.value === noStore ? (
          <GoneView title={t("Store.Gone.Title")} description={t("Store.Gone.Description")} />
        ) : (
          <DataLoadErrorView onPress={refetch} />
        )}
      </Centered>
    );
  }
  return isPageShown.value ? children : placeholder;
}

const Centered = ({ children }: { children: ReactNode }) => (
  <Box flex={1} justifyContent="center">
    {children}
  </Box>
);
