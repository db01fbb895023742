import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { StoreScreenAnnouncementsWrapper } from "@/features/store/announcements/StoreScreenAnnouncementsWrapper";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { StoreColorsProvider } from "@/features/store/colors/StoreColorsProvider";
import { StoreScreenStatusBar } from "@/features/store/colors/StoreScreenStatusBar";
import { StoreThemeProvider } from "@/features/store/colors/StoreThemeProvider";
import { DynamicStoreScreenHeaderBackground } from "@/features/store/header/DynamicStoreScreenHeaderBackground";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { StoreScreenSearchTypeahead } from "@/features/store/search/StoreScreenSearchTypeahead";
import { DynamicStoreList } from "@/features/store/sections/DynamicStoreList";
import { StoreFeedContextProvider } from "@/features/store/sections/StoreFeedContextProvider";
import { StoreScreenSideEffects } from "@/features/store/visit/StoreScreenSideEffects";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { PlaceholderAccumulator } from "@/observability/screens/PlaceholderAccumulator";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { Header } from "@/shared/components/header/Header";
import { BottomTabBarBackgroundColorSetter } from "./BottomTabBarBackgroundColorSetter";
import { useStoreScreenContext } from "./context";
import { DataLoadErrorView } from "./DataLoadErrorView";
import { StoreScreenNoEligableProducts } from "./NoEligibleProductsView";
import { SafeAreaWrapper } from "./SafeAreaWrapper";
import { StoreProductSearch } from "./StoreProductSearch";
import { StoreScreenList } from "./StoreScreenList";
import { StoreScreenPlaceholder } from "./StoreScreenPlaceholder";
import { StoreScreenProvider } from "./StoreScreenProvider";
import { useDynamicStoreV1Experiment } from "./useDynamicStoreV1Experiment";

// TODO(store): the dynamic store and the classic one, each with its own header.
/** A merchant's home in the app. */
export const StoreScreen = () => (
  <PlaceholderAccumulator>
    <StoreScreenProvider>
      <StoreColorsProvider>
        <StoreProductSearch>
          <StoreFeedContextProvider>
            <StoreScreenInner />
          </StoreFeedContextProvider>
        </StoreProductSearch>
      </StoreColorsProvider>
    </StoreScreenProvider>
  </PlaceholderAccumulator>
);

function StoreScreenInner() {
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
      <SafeAreaWrapper>
        <BaseLayout
          screenName={PageType.Store}
          renderAfterInteraction={false}
          performanceMeasurePropsSignal={measured}
        >
          <Page />
        </BaseLayout>
      </SafeAreaWrapper>
    </StoreThemeProvider>
  );
}

function Page() {
  const { navigationBarHeight, showTypeahead, reze, ineligible } = useStoreScreenContext();
  const { onSearchBarTapped } = useProductSearchAnalytics();
  const search = {
    icon: "search",
    accessibilityLabel: t("Store.Search.Open"),
    onPress() {
      onSearchBarTapped();
      showTypeahead.value = true;
    },
  } as const;
  const { adjustedBackgroundColor } = useStoreScreenColors();
  const backgroundColor = adjustedBackgroundColor.value;
  const { enabled: isDynamic } = useDynamicStoreV1Experiment();
  const hasProducts = !!reze.value && !ineligible.value;
  return (
    <Box flex={1} style={{ backgroundColor }}>
      {backgroundColor && <BottomTabBarBackgroundColorSetter backgroundColor={backgroundColor} />}
      <StoreScreenAnnouncementsWrapper>
        <Contents isDynamic={isDynamic} />
        <Box
          position="absolute"
          top={0}
          left={0}
          right={0}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => navigationBarHeight.set(nativeEvent.layout.height)}
        >
          <Header right={hasProducts && !isDynamic ? [search] : undefined} />
        </Box>
      </StoreScreenAnnouncementsWrapper>
      <StoreScreenSearchTypeahead />
    </Box>
  );
}

/** What is shown stays, whatever a later request does. */
function Contents({ isDynamic }: { isDynamic: boolean }) {
  const { reze, error, ineligible, refetch } = useStoreScreenContext();
  if (ineligible.value)
    return (
      <Centered>
        <StoreScreenNoEligableProducts />
      </Centered>
    );
  if (reze.value) {
    return (
      <>
        <DynamicStoreScreenHeaderBackground />
        {isDynamic ? <DynamicStoreList /> : <StoreScreenList />}
      </>
    );
  }
  if (error.value) {
    return (
      <Centered>
        <DataLoadErrorView onPress={refetch} />
      </Centered>
    );
  }
  return <StoreScreenPlaceholder />;
}

const Centered = ({ children }: { children: ReactNode }) => (
  <Box flex={1} justifyContent="center">
    {children}
  </Box>
);
