/*
 * Draws each offer as a card on the shared BundleShelf, with a collage of its pictures, its texts
 * and a button. The card and its button run the same onActionButtonPress. The shelf uses the title
 * as the key, so two offers with one title would clash.
 */
import { Box, Button, Text } from "@app/minis-sdk";
import { Badge } from "../../basics/Badge";
import { BundleCard, BundleShelf, PICTURE_SIZE } from "./BundleShelf";
import { Collage } from "./Collage";

export interface BundleOffer {
  /** One of a kind. */
  title: string;
  subtitle?: string;
  /**
   * Collage takes any number: an empty list gives one placeholder icon, and beyond four the last
   * place shows a count.
   */
  imageUrls: readonly string[];
  badgeText?: string;
  actionButtonText: string;
  onActionButtonPress: () => void;
}

interface BundleCollectionProps {
  bundles: readonly BundleOffer[];
  /** Default "Mix and match". */
  title?: string;
}

/** Offers of several products together. */
export const BundleCollection = ({ bundles, title }: BundleCollectionProps) => (
  <BundleShelf
    title={title || "Mix and match"}
    bundles={bundles}
    keyOf={(offer) => offer.title}
    renderCard={(offer) => <OfferCard {...offer} />}
  />
);

/**
 * The badge comes after the card so that it lies on top, and it ignores touches so that a press
 * there still reaches the card.
 */
const OfferCard = ({
  title,
  subtitle,
  imageUrls,
  badgeText,
  actionButtonText,
  onActionButtonPress,
}: BundleOffer) => (
  <>
    <BundleCard
      onPress={onActionButtonPress}
      picture={
        <Box borderRadius="s" overflow="hidden" alignSelf="flex-start">
          <Collage images={imageUrls} size={PICTURE_SIZE} />
        </Box>
      }
    >
      <Text variant="bodySmall" color="foregrounds-regular" numberOfLines={2} ellipsizeMode="tail">
        {title}
      </Text>
      {!!subtitle && (
        <Text variant="caption" numberOfLines={2}>
          {subtitle}
        </Text>
      )}
      <Button variant="secondary" size="m" text={actionButtonText} onPress={onActionButtonPress} />
    </BundleCard>
    {!!badgeText && (
      <Box position="absolute" top={8} left={8} pointerEvents="none">
        <Badge variant="saleFilled" text={badgeText} />
      </Box>
    )}
  </>
);
