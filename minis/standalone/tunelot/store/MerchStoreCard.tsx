/*
 * Shows an artist's merch store in one of three forms under the same heading: the full card, an
 * empty placeholder, or a notice with another try. The caller picks the form. The full card has up
 * to four product tiles with the logo over them, and below these a banner with name, rating and
 * follow button. Opening the store and following it are both reported, while a product's press is
 * left to TouchableProduct.
 */
import {
  Icon,
  Image,
  resizeImageUrlForPixelRatio,
  Text,
  Touchable,
  TouchableProduct,
  useFollowing,
  useReportInteraction,
} from "@app/minis-sdk";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { darkenColor } from "../artistColors";
import { Notice } from "../Notice";

/**
 * Title and picture may both be missing. Tile then draws a letter, and screen readers hear
 * "Product".
 */
interface FeaturedProduct {
  id: string;
  title?: string | null;
  featuredImage?: { url: string } | null;
}

interface Props {
  name: string;
  /**
   * Drawn over the tiles, so a store without featured products shows no logo either.
   */
  logoUrl?: string | null;
  rating?: number | null;
  reviewCount?: number | null;
  rezeId: string;
  /**
   * Handed to useFollowing as the starting point. The button's label goes by the isFollowing that
   * the hook returns.
   */
  initialIsFollowing?: boolean;
  onPress: () => void;
  featuredProducts?: readonly FeaturedProduct[];
  backgroundColor?: string;
}

/**
 * As many as fit in one row, each being 23% wide with a margin of 2 on both sides. Where 315
 * points are free, four take 4 × (72.45 + 4), about 306, and a fifth would wrap. A change here
 * calls for another width in styles.place.
 */
const MOST_PRODUCTS = 4;
/**
 * Used for the size of the image that is asked for as well as for the size drawn, so the two stay
 * in step.
 */
const LOGO = 60;
/** More than a picture takes, in points. */
const TILE = 120;

export function MerchStoreCard({
  name,
  logoUrl,
  rating,
  reviewCount,
  rezeId,
  initialIsFollowing = false,
  onPress,
  featuredProducts = [],
  backgroundColor = "#BAAEA3",
}: Props) {
  const reportInteraction = useReportInteraction();
  const { isFollowing, toggle } = useFollowing({
    rezeId,
    rezeName: name,
    initialIsFollowing,
    // Tells which way the press went: true is reported as "follow", false as "unfollow".
    onToggle: (willFollow) =>
      reportInteraction({
        interactionType: "merch_store_follow_clicked",
        interactionValue: willFollow ? "follow" : "unfollow",
        pageValue: `${name}_merch_store_card`,
      }),
  });
  // The colour is darkened before it is used, the default included, so the card looks darker than
  // the value passed in.
  const background = useMemo(() => darkenColor(backgroundColor, 0.25), [backgroundColor]);
  const hasProducts = featuredProducts.length > 0;
  // Both numbers are needed, and zero counts as one: 0 and 0 show "0.0" and "(0)", which a plain
  // truth check would hide. The check also lets TypeScript accept rating.toFixed below. The banner
  // is at least 58 points high with a rating, 55 with products alone and 50 with neither.
  const hasRating = typeof rating === "number" && typeof reviewCount === "number";
  // Shared by the card and by the store's name in it, so both report the same press and lead to
  // the same place.
  const open = () => {
    reportInteraction({
      interactionType: "merch_store_card_clicked",
      interactionValue: `card_click_${name}`,
    });
    // Comes after the report, since the caller may navigate away here.
    onPress();
  };
  return (
    <View>
      <MerchStoreHeading />
      {/* Screen readers find nothing within a pressable: for them the store's name is one. */}
      <Touchable
        accessible={false}
        activeOpacity={0.85}
        style={[styles.card, { backgroundColor: background }]}
        onPress={open}
      >
        {hasProducts && (
          <View style={styles.products}>
            {featuredProducts.slice(0, MOST_PRODUCTS).map((product) => (
              <View key={product.id} style={styles.place}>
                <TouchableProduct product={product} accessibilityLabel={product.title || "Product"}>
                  <Tile product={product} />
                </TouchableProduct>
              </View>
            ))}
            {logoUrl && (
              <View style={styles.logoPlace} pointerEvents="none">
                <Image
                  source={{ uri: resizeImageUrlForPixelRatio(logoUrl, LOGO) }}
                  resizeMode="contain"
                  style={styles.logo}
                />
              </View>
            )}
          </View>
        )}
        <View style={[styles.banner, { minHeight: hasRating ? 58 : hasProducts ? 55 : 50 }]}>
          <Touchable style={styles.texts} onPress={open}>
            <Text color="text-fixed-light" fontSize={16} lineHeight={20} fontWeight="bold" numberOfLines={1}>
              {name}
            </Text>
            {hasRating && (
              <View style={styles.rating}>
                <Text color="text-fixed-light" fontSize={14} lineHeight={18} fontWeight="bold">
                  {rating.toFixed(1)}
                </Text>
                <View style={styles.star}>
                  <Icon name="star-filled" size="xxs" color="text-fixed-light" />
                </View>
                <Text color="text-fixed-light" fontSize={12} lineHeight={18}>
                  {`(${reviewCount})`}
                </Text>
              </View>
            )}
          </Touchable>
          <Touchable style={styles.follow} hitSlop={8} onPress={toggle}>
            <Text color="text-fixed-light" fontSize={14} lineHeight={18} fontWeight="600">
              {isFollowing ? "Following" : "Follow"}
            </Text>
          </Touchable>
        </View>
      </Touchable>
    </View>
  );
}

/** Keeps the card's place while its store is looked for. */
export const MerchStorePlaceholder = () => (
  <View>
    <MerchStoreHeading />
    <View style={[styles.card, styles.dark, styles.placeholder]} />
  </View>
);

/** In its place if it can't be found. */
export const MissingMerchStore = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View>
    <MerchStoreHeading />
    <View style={[styles.card, styles.dark]}>
      <Notice isOnDark message="This store didn't load." action="Try again" onPress={onTryAgain} />
    </View>
  </View>
);

/**
 * Shared by the card, the placeholder and the notice, so the heading stays where it is when one
 * gives way to another.
 */
const MerchStoreHeading = () => (
  <Text
    accessibilityRole="header"
    color="text-fixed-light"
    fontSize={18}
    lineHeight={24}
    fontWeight="500"
    style={styles.heading}
  >
    Official Merch Store
  </Text>
);

/**
 * Spreading the title splits it by code points, so an emoji at its start isn't cut in half as
 * title[0] would do. "Tour Shirt" gives "T", and an empty or missing title gives "P".
 */
const Tile = ({ product: { title, featuredImage } }: { product: FeaturedProduct }) => (
  <View style={styles.tile}>
    {featuredImage?.url ? (
      <Image
        source={{ uri: resizeImageUrlForPixelRatio(featuredImage.url, TILE) }}
        resizeMode="contain"
        style={styles.picture}
      />
    ) : (
      <View style={[styles.picture, styles.letter]}>
        <Text color="text-fixed-dark" fontSize={20} lineHeight={24} maxFontSizeMultiplier={1.3}>
          {[...(title || "P")][0]}
        </Text>
      </View>
    )}
  </View>
);

/**
 * In logoPlace the top of 10 has to follow the spread, or absoluteFill would set it back to 0. It
 * centres the logo 5 points below the middle of the tiles' area.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: 22, marginTop: 20, marginBottom: 10 },
  card: { marginHorizontal: 22, marginBottom: 16, borderRadius: 12, overflow: "hidden" },
  dark: { backgroundColor: "rgba(0, 0, 0, 0.12)" },
  placeholder: { aspectRatio: 2.35 },
  products: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-evenly",
    padding: 8,
    paddingBottom: 0,
  },
  place: { width: "23%", margin: 2 },
  tile: { aspectRatio: 1, padding: 2, borderRadius: 12, backgroundColor: "#000000" },
  picture: { flex: 1, borderRadius: 10, overflow: "hidden" },
  letter: { alignItems: "center", justifyContent: "center", backgroundColor: "#E4E4E4" },
  logoPlace: {
    ...StyleSheet.absoluteFill,
    top: 10,
    alignItems: "center",
    justifyContent: "center",
  },
  logo: {
    width: LOGO,
    height: LOGO,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.7)",
    backgroundColor: "#FFFFFF",
  },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
  rating: { flexDirection: "row", alignItems: "center" },
  star: { marginHorizontal: 4 },
  follow: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 10, backgroundColor: "#000000" },
});
