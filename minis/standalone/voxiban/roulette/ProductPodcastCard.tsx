/*
 * Joins a product with what the query for its store answers, and hands both to the header, the
 * picture, the details and the player. A press on the follow button comes back to
 * handleFollowToggle, while the header's text layouts come back to useBrandNameFontSize, which
 * answers with a smaller size. The card in front mounts the ReviewPlayer and the others a still
 * control, so a card that leaves the front loses its player.
 */
import { formatMoney, useFollowing } from "@app/minis-sdk";
import { useState } from "react";
import { StyleSheet, type TextLayoutEvent, View } from "react-native";
import { WHITE } from "../player/colors";
import { ProductAudioControl } from "../player/ProductAudioControl";
import { ReviewPlayer } from "../player/ReviewPlayer";
import type { ReviewedProduct } from "../types";
import { ProductDetailsSection } from "./ProductDetailsSection";
import { ProductHeader } from "./ProductHeader";
import { ProductImageSection } from "./ProductImageSection";
import { useStore } from "./useStore";

interface Props {
  product: ReviewedProduct;
  /** Its place in the roulette. */
  index: number;
  /** It is in front. */
  isActive: boolean;
}

/** A product with its store and its spoken review. */
export function ProductPodcastCard({ product, index, isActive }: Props) {
  const { rezeId, rezeName, productId, productImage, productTitle, price, productRating } = product;
  const { store, refetch } = useStore(rezeId);
  // Until the store has loaded, the initial value is false, as it is for a store that isn't found.
  const { isFollowing, toggle } = useFollowing({
    rezeId,
    rezeName,
    initialIsFollowing: !!store?.isFollowing,
  });
  async function handleFollowToggle() {
    // The toggle has to finish first, else the refetch could bring back the state from before it.
    await toggle();
    // Other cards can be of the same store.
    await refetch().catch((error) => console.log("Failed to ask whether a store is followed:", error));
  }
  return (
    <View style={styles.card}>
      <ProductHeader
        rezeName={rezeName}
        rezeId={rezeId}
        logoUrl={store?.logoImage?.url}
        isFollowing={isFollowing}
        onFollowToggle={handleFollowToggle}
        isCardActive={isActive}
        {...useBrandNameFontSize(rezeName)}
      />
      <ProductImageSection productId={productId} productImage={productImage} label={productTitle} />
      <ProductDetailsSection
        title={productTitle}
        price={formatMoney(price?.amount, price?.currencyCode)}
        rating={productRating.averageRating}
        reviewCount={productRating.reviewCount}
      />
      {isActive ? (
        <ReviewPlayer audioSegments={product.audioSegments} currentIndex={index} {...audio} />
      ) : (
        <ProductAudioControl isPlaying={false} audioEnded={false} currentTime={0} duration={1} {...audio} />
      )}
    </View>
  );
}

/**
 * Shared by both kinds of control, so the look stays the same when a card comes to the front.
 */
const audio = { buttonColor: "#333333", backgroundColor: WHITE };

const nameSizes = [20, 17, 14] as const;

/** Names that are cut off get smaller, down to a size that can still be read. */
function useBrandNameFontSize(name: string) {
  // An index into nameSizes. It only grows, so the size can't swing back and forth between two
  // layouts.
  const [step, setStep] = useState(0);
  return {
    brandNameFontSize: nameSizes[step] ?? 14,
    onTextLayout({ nativeEvent: { lines } }: TextLayoutEvent) {
      // The first line has to end with the name's last three characters. For "Moss" that is "oss":
      // a line cut to "Mo…" fails, and the size goes from 20 to 17, then to 14, where it stays. No
      // line at all counts as cut.
      const isCut = !lines[0]?.text.trim().endsWith(name.trim().slice(-3));
      if (isCut && step < nameSizes.length - 1) setStep(step + 1);
    },
  };
}

const styles = StyleSheet.create({
  card: {
    width: "85%",
    maxWidth: 350,
    maxHeight: "100%",
    padding: 12,
    paddingBottom: 16,
    borderRadius: 24,
    backgroundColor: WHITE,
    shadowColor: "#000000",
    shadowOffset: { width: 0, height: 10 },
    shadowOpacity: 0.3,
    shadowRadius: 20,
    elevation: 5,
  },
});
