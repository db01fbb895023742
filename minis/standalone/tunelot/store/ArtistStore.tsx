/*
 * Draws a sheet that can be dragged, with an artist's header, merch store, category tabs and
 * products in one scroll view. Scrolling and dragging both feed useModalGesture, which gives back
 * the sheet's offset and opacity and calls for more products or for closing. The selected tab is
 * kept here and decides which category is mounted below the tabs. The store and the products each
 * load through a hook of their own, so one can fail while the other shows.
 */
import { IconButton, useMinisDimensions, useSafeAreaInsets, useTovoNavigation } from "@app/minis-sdk";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { GestureDetector, State, useNativeGesture, usePanGesture } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { getArtistColor, getBrighterArtistColor } from "../artistColors";
import { calculateArtistNameFontSize } from "../fontSizes";
import { Notice } from "../Notice";
import type { Artist } from "../types";
import { ArtistHeader } from "./ArtistHeader";
import { CategoryTabs } from "./CategoryTabs";
import { PRODUCT_CATEGORIES, type ProductCategory } from "./categories";
import { MerchStoreCard, MerchStorePlaceholder, MissingMerchStore } from "./MerchStoreCard";
import { ProductGrid } from "./ProductGrid";
import { useCategoryProducts } from "./useCategoryProducts";
import { useMerchStore } from "./useMerchStore";
import { useModalGesture } from "./useModalGesture";

interface Props {
  artist: Artist;
  /** The sheet has left the screen. */
  onClose: () => void;
}

/**
 * The tabs stand in the order of these entries, and selectedIndex counts in this array.
 */
const categories = Object.values(PRODUCT_CATEGORIES);
/** On larger screens the content stands in the middle. */
const MAX_WIDTH = 600;

/** A sheet over the whole mini with what there is to buy of an artist. */
export function ArtistStore({ artist, onClose }: Props) {
  const { width, height } = useMinisDimensions();
  const { top } = useSafeAreaInsets();
  const imageUrl = artist.images[0]?.url;
  // The initialiser runs on the first render only, so the sheet keeps its first colour for as long
  // as it is mounted.
  const [background] = useState(() => getArtistColor(artist.id, imageUrl));
  const name = calculateArtistNameFontSize();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const category = categories[selectedIndex] ?? PRODUCT_CATEGORIES.apparel;

  // Scrolling is noticed up here, but the pages belong to CategoryProducts below, so the request
  // for more goes down through this handle. It is null while no list is mounted, hence the
  // optional call.
  const products = useRef<CategoryProductsHandle>(null);
  const { translateY, modalOpacity, onGestureEvent, handleScroll, animateOut } = useModalGesture({
    onClose,
    onCloseToBottom: () => void products.current?.loadMore(),
  });
  // Reads the shared values in a worklet, so a drag moves and fades the sheet without rendering
  // its content again.
  const sheetStyle = useAnimatedStyle(() => ({
    opacity: modalOpacity.get(),
    transform: [{ translateY: translateY.get() }],
  }));

  // Stands for the scroll view's own scrolling, so that the pan can name it in simultaneousWith.
  // Without that link, one of the two would keep the other from running.
  const body = useNativeGesture({});
  // The pan starts after 10 points up or down, which leaves taps and sideways swipes on the tabs
  // alone. It goes on when the finger leaves the sheet, and its callbacks run on the JS thread.
  const pan = usePanGesture({
    testID: "ArtistStorePan",
    runOnJS: true,
    simultaneousWith: body,
    shouldCancelWhenOutside: false,
    activeOffsetY: [-10, 10],
    // All three callbacks feed one handler, which is told the phase as a state. At this point the
    // pan has not started, so distance and speed are given as 0.
    onBegin: () => onGestureEvent({ state: State.BEGAN, translationY: 0, velocityY: 0 }),
    // The state comes after the spread, so that it wins over one the event may carry.
    onUpdate: (event) => onGestureEvent({ ...event, state: State.ACTIVE }),
    onDeactivate: (event) => onGestureEvent({ ...event, state: State.END }),
  });

  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        style={[styles.sheet, { height: height + RISE, backgroundColor: background }, sheetStyle]}
      >
        <GestureDetector gesture={body}>
          <ScrollView
            style={{ marginTop: top }}
            contentContainerStyle={styles.content}
            bounces={false}
            overScrollMode="never"
            scrollEventThrottle={16}
            onScroll={handleScroll}
          >
            <View style={styles.blank} />
            <ArtistHeader
              artist={artist}
              artistImageUrl={imageUrl}
              imageSize={Math.min(width, MAX_WIDTH)}
              artistNameFontSize={name.fontSize}
              artistNameLineHeight={name.lineHeight}
            />
            <MerchStore artist={artist} />
            <CategoryTabs
              categories={categories}
              selectedIndex={selectedIndex}
              onSelectCategory={setSelectedIndex}
            />
            <CategoryProducts ref={products} key={category.id} artistName={artist.name} category={category} />
          </ScrollView>
        </GestureDetector>
        <View style={styles.handleArea}>
          <View style={styles.handle} />
        </View>
        <View style={styles.close}>
          <IconButton
            name="close"
            variant="filled"
            backgroundColor="bg-overlay-fixed-dark-20"
            accessibilityLabel="Close"
            onPress={animateOut}
          />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Goes through the cases in order: loading shows the placeholder, a store shows its card, a
 * failure without a store offers another try, and a search that simply found none shows nothing.
 */
function MerchStore({ artist: { id, name, images } }: Pick<Props, "artist">) {
  const { store, featuredProducts, isLoading, hasFailed, refetch } = useMerchStore(name);
  const { navigateToReze } = useTovoNavigation();
  if (isLoading) return <MerchStorePlaceholder />;
  if (!store) return hasFailed ? <MissingMerchStore onTryAgain={refetch} /> : null;
  const storeName = store.name ?? name;
  return (
    <MerchStoreCard
      name={storeName}
      logoUrl={store.logoImage?.url}
      rating={store.reviewsAverageRating}
      reviewCount={store.reviewsCount}
      rezeId={store.id}
      initialIsFollowing={Boolean(store.isFollowing)}
      featuredProducts={featuredProducts}
      backgroundColor={getBrighterArtistColor(id, images[0]?.url)}
      onPress={() => void navigateToReze({ rezeId: store.id, rezeName: storeName })}
    />
  );
}

interface CategoryProductsHandle {
  loadMore: () => Promise<void>;
}

interface CategoryProductsProps {
  ref: Ref<CategoryProductsHandle>;
  artistName: string;
  category: ProductCategory;
}

/**
 * Holds the products of one category. Its parent keys it by category id, so another tab mounts a
 * new one and nothing of the previous category's local state is carried over.
 */
function CategoryProducts({ ref, artistName, category }: CategoryProductsProps) {
  const { height } = useMinisDimensions();
  // What remains in shown goes to ProductGrid as it is, so the hook's other fields have to fit
  // that component's props.
  const { error, refetch, loadMore, ...shown } = useCategoryProducts(artistName, category);
  // Without a list of dependencies the handle is renewed after each render, so the sheet calls the
  // latest loadMore.
  useImperativeHandle(ref, () => ({ loadMore }));
  // An error takes the grid's place only if there is nothing better to show. Products that are
  // already there stay, and during another try the grid shows its spinner.
  const hasFailed = error && !shown.products.length && !shown.isLoading;
  return (
    // Were it lower, the tabs would jump away from the finger while another category loads.
    <View style={{ minHeight: height }}>
      <View style={styles.products}>
        {hasFailed ? (
          <Notice
            isOnDark
            message="These products didn't load."
            action="Try again"
            onPress={() => void refetch().catch(() => undefined)}
          />
        ) : (
          <ProductGrid {...shown} categoryLabel={category.label} artistName={artistName} />
        )}
      </View>
    </View>
  );
}

/** The sheet begins so far above its place, so that no gap shows over its round corners. */
const RISE = 10;

/**
 * The sheet is RISE taller than the window and starts RISE above it: with a height of 800 it
 * measures 810 and runs from -10 to 800, so its lower edge still meets the screen's. The handle's
 * area begins at 70 - 20 = 50, and its padding of 20 puts the visible bar at 70 within the sheet,
 * with more room around it to touch.
 */
const styles = StyleSheet.create({
  sheet: {
    marginTop: -RISE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: "hidden",
  },
  content: {
    width: "100%",
    maxWidth: MAX_WIDTH,
    alignSelf: "center",
    minHeight: "120%",
    paddingTop: 60,
    paddingBottom: 40,
  },
  blank: { height: 50 },
  handleArea: {
    position: "absolute",
    top: 70 - 20,
    alignSelf: "center",
    paddingHorizontal: 30,
    paddingVertical: 20,
  },
  handle: { width: 60, height: 5, borderRadius: 2.5, backgroundColor: "rgba(255, 255, 255, 0.1)" },
  close: { position: "absolute", top: 110, right: 35, zIndex: 10 },
  products: { paddingHorizontal: 22, marginTop: 12 },
});
