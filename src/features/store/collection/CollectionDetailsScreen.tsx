import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { STANDARD_EASING } from "@/core/theme/motion";
import { AnnouncementsWrapper } from "@/features/store/announcements/AnnouncementsWrapper";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { StoreColorsProvider } from "@/features/store/colors/StoreColorsProvider";
import { StoreScreenStatusBar } from "@/features/store/colors/StoreScreenStatusBar";
import { StoreThemeProvider } from "@/features/store/colors/StoreThemeProvider";
import { FiltersBar } from "@/features/store/filters/FiltersBar";
import { useStoreScreenContext } from "@/features/store/page/context";
import { StoreScreenProvider } from "@/features/store/page/StoreScreenProvider";
import { ProductSearchLayout } from "@/features/store/results/ProductSearchLayout";
import { ProductSearchResults } from "@/features/store/results/ProductSearchResults";
import { BottomTabBarBackgroundColorSetter } from "@/navigation/tabs/BottomTabBarBackgroundColorSetter";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { Box } from "@/shared/components/box/Box";
import { Header } from "@/shared/components/header/Header";
import { HEADER_HEIGHT, HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { CollectionHero } from "./CollectionHero";
import { CollectionSearch } from "./CollectionSearch";
import { NoCollectionProducts } from "./NoCollectionProducts";
import { type CollectionParams, idIsRezeAll, useCollection } from "./useCollection";
import { WordmarkTitle } from "./WordmarkTitle";

/** What of the title must have gone under the header before it shows there. */
const TITLE_SWAP_THRESHOLD = 0.6;
const TITLE_SWAP = { duration: 200, easing: STANDARD_EASING };

/** One of a store's collections, or all of its products, in the store's own look. */
export function CollectionDetailsScreen() {
  const { collectionId } = useRoute().params as CollectionParams;
  return (
    <StoreScreenProvider>
      <StoreColorsProvider>
        <StoreThemeProvider>
          <StoreScreenStatusBar />
          <CollectionSearch collectionId={collectionId}>
            <ProductSearchLayout screenName={PageType.CollectionDetails}>
              <CollectionDetails collectionId={collectionId} />
            </ProductSearchLayout>
          </CollectionSearch>
        </StoreThemeProvider>
      </StoreColorsProvider>
    </StoreScreenProvider>
  );
}

function CollectionDetails({ collectionId }: { collectionId: string }) {
  const { rezeId, reze, cashAnnouncements, refetch, ...page } = useStoreScreenContext();
  const { onScroll, scrollY, atBottom, announcementsHeight } = page;
  const { colors } = useTheme();
  const { background, adjustedBackgroundColor } = useStoreScreenColors();
  const backgroundColor = adjustedBackgroundColor.value ?? colors.bg;
  const { title, heroImage, isReady } = useCollection(collectionId);
  const [hasNoPicture, setHasNoPicture] = useState(false);
  const hero = hasNoPicture ? undefined : heroImage;

  /** Of the filters in the list, until they reach the header. */
  const way = useSharedValue(0);
  const isSticky = useDerivedValue(() => way.get() > 0 && scrollY.get() > way.get());
  const titleHeight = useSharedValue(0);
  const isCollapsed = useDerivedValue(
    () => way.get() > 0 && scrollY.get() >= way.get() - (1 - TITLE_SWAP_THRESHOLD) * titleHeight.get(),
  );
  // One goes up as the other comes up.
  const leaving = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isCollapsed.get() ? -Spacing["space-12"] : 0, TITLE_SWAP) }],
  }));
  const coming = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isCollapsed.get() ? 0 : Spacing["space-8"], TITLE_SWAP) }],
  }));
  const filters = <FiltersBar variant="store" defaultFiltersOverride={ofCollection(collectionId)} />;

  return (
    <Box flex={1} style={{ backgroundColor }}>
      <BottomTabBarBackgroundColorSetter backgroundColor={backgroundColor} />
      <TabBarContextSetter
        searchTargetType="reze_search"
        rezeId={rezeId}
        rezeName={reze.value?.name ?? ""}
        logoImageUrl={reze.value?.visualTheme?.logoImage?.url}
      />
      <AnnouncementsWrapper
        announcements={cashAnnouncements.value}
        isReady={isReady}
        rezeId={rezeId}
        rezeCorvaneId={reze.value?.corvaneId}
        backgroundColor={background.value}
        announcementsHeight={announcementsHeight}
        scrollY={scrollY}
        atBottom={atBottom}
      >
        <ProductSearchResults
          onScroll={onScroll}
          onRefresh={() => void refetch()}
          ListEmptyComponent={<NoCollectionProducts />}
          ListHeaderComponent={
            <>
              <Box
                style={hero ? undefined : { paddingTop: HEADER_HEIGHT_WITH_STATUSBAR }}
                onLayout={({ nativeEvent }) =>
                  way.set(nativeEvent.layout.height - HEADER_HEIGHT_WITH_STATUSBAR)
                }
              >
                {hero && (
                  <CollectionHero
                    image={hero}
                    scrollY={scrollY}
                    backgroundColor={backgroundColor}
                    onImageError={() => setHasNoPicture(true)}
                  />
                )}
                <ShownWhile
                  signal={isCollapsed}
                  is={false}
                  animation={TITLE_SWAP}
                  onLayout={({ nativeEvent }) => titleHeight.set(nativeEvent.layout.height)}
                  paddingHorizontal="screen-margin"
                  paddingVertical="space-12"
                  gap="space-4"
                  style={leaving}
                >
                  <WordmarkTitle />
                  <Text variant="headerBold" accessibilityRole="header">
                    {/* Its line is kept until it is known. */}
                    {title ?? " "}
                  </Text>
                </ShownWhile>
              </Box>
              <ShownWhile signal={isSticky} is={false}>
                {filters}
              </ShownWhile>
            </>
          }
        />
        <ShownWhile
          signal={isSticky}
          is
          position="absolute"
          left={0}
          right={0}
          top={0}
          style={{ backgroundColor, paddingTop: HEADER_HEIGHT_WITH_STATUSBAR }}
        >
          {filters}
        </ShownWhile>
        <Box position="absolute" left={0} right={0} top={0} pointerEvents="box-none">
          <Header />
          <ShownWhile
            signal={isCollapsed}
            is
            animation={TITLE_SWAP}
            pointerEvents="none"
            position="absolute"
            bottom={0}
            left={HEADER_HEIGHT}
            right={HEADER_HEIGHT}
            height={HEADER_HEIGHT}
            alignItems="center"
            justifyContent="center"
            style={coming}
          >
            <Text variant="subtitle" numberOfLines={1} maxFontSizeMultiplier={2}>
              {title}
            </Text>
          </ShownWhile>
        </Box>
      </AnnouncementsWrapper>
    </Box>
  );
}

const ofCollection = (id: string) => (idIsRezeAll(id) ? undefined : { collection: Number(id) });
