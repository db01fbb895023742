import { Box, ProductLink, snapping, snapTarget } from "@app/minis-legacy-sdk";
import type { RelatedProduct } from "@app/minis-legacy-sdk/templates";
import { FlatList } from "react-native";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { useNimbrelContext } from "../NimbrelContext";
import type { VideoBadge } from "./getVideoBadgesList";

interface Props {
  products?: readonly RelatedProduct[] | null;
  rezeGID: string;
  videoId: string;
  /** The film's place in its feed. */
  index: number;
  videoBadges: VideoBadge[];
}

const PRODUCT_LAYOUT = { WIDTH: 290, GAP: 8 };
const snappingToCards = snapping({
  interval: PRODUCT_LAYOUT.WIDTH + PRODUCT_LAYOUT.GAP,
  margin: PRODUCT_LAYOUT.GAP,
});

/** What a film shows, side by side. */
export function ProductsList({ products, rezeGID, videoId, index, videoBadges: badges }: Props) {
  const { deviceId } = useNimbrelContext();
  const send = useAnalytics();
  if (!products?.length) return null;

  const report = (eventName: (typeof EVENTS)[keyof typeof EVENTS], productId: string) =>
    send({ eventName, rezeId: rezeGID, videoId, videoIndex: index, badges, productId });
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ id }) => id}
      showsHorizontalScrollIndicator={false}
      scrollsToTop={false}
      {...snappingToCards}
      style={[{ flexGrow: 0 }, snappingToCards.style]}
      contentContainerStyle={{ gap: PRODUCT_LAYOUT.GAP, paddingHorizontal: PRODUCT_LAYOUT.GAP }}
      renderItem={({ item }) => (
        <Box width={PRODUCT_LAYOUT.WIDTH} style={snapTarget}>
          <ProductLink
            product={item}
            rezeId={rezeGID}
            attribution={{ sourceIdentifier: deviceId, sourceName: videoId }}
            onPress={() => report(EVENTS.PRODUCT_CLICKED, item.id)}
            onFavoriteToggled={(isFavorited) =>
              report(isFavorited ? EVENTS.PRODUCT_FAVORITED : EVENTS.PRODUCT_UNFAVORITED, item.id)
            }
          />
        </Box>
      )}
    />
  );
}
