import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { CashOffer } from "./cashOffer";
import { TrackedTovoCashOfferRezePreviewCard } from "./TrackedTovoCashOfferRezePreviewCard";
import { useImageSwitching } from "./useImageSwitching";

interface Props {
  offers: readonly CashOffer[];
  handleTovoCashOfferPress: (offer: CashOffer, position: number) => void;
  handleTovoCashOfferImpressions: (offers: readonly CashOffer[]) => void;
}

const CARDS = 3;

/** Stores with boosted offers, as many as fit beside each other. */
export function TovoCashSheetOffers({
  offers,
  handleTovoCashOfferPress,
  handleTovoCashOfferImpressions,
}: Props) {
  const shown = offers.slice(0, CARDS);
  const currentImageIndices = useImageSwitching(shown.length);
  const { width } = useWindowDimensions();
  const { isAccessibleFontScale, flexDirection } = useTextScaleSettings();
  // They shrink to make room for the gaps.
  const cardStyle = isAccessibleFontScale
    ? undefined
    : ({ flexBasis: `${100 / CARDS}%`, flexShrink: 1 } as const);

  const { send } = useActions(() => ({ report: () => handleTovoCashOfferImpressions(offers) }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: other offers are seen anew.
  useEffect(() => send.report(), [offers, send]);
  return (
    <Box flexDirection={flexDirection} gap="space-8" paddingTop="space-16">
      {shown.map((offer, xPosition) => (
        <TrackedTovoCashOfferRezePreviewCard
          key={offer.reze.id}
          offer={offer}
          xPosition={xPosition}
          currentImageIndices={currentImageIndices}
          maxWidth={isAccessibleFontScale ? width : width / CARDS}
          style={cardStyle}
          onPress={handleTovoCashOfferPress}
        />
      ))}
    </Box>
  );
}
