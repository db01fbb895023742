import { memo, type ReactNode } from "react";
import { SpotlightTouchable } from "@/features/feed/cards/spotlight/SpotlightTouchable";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { MerchantCardOverlay } from "./MerchantCardOverlay";
import { MerchantCardView, type MerchantCardViewProps } from "./MerchantCardView";
import { RecommendationBlurOverlay } from "./RecommendationBlurOverlay";
import { useMerchantCardActions } from "./useMerchantCardActions";

export interface MerchantCardProps extends Omit<MerchantCardViewProps, "variant"> {
  variant: MerchantCardViewProps["variant"] | "logo";
  longPressActions?: readonly SpotlightAction[];
  /** A button in the card's corner. */
  topRightOverlayAction?: ReactNode;
  xPos?: number;
  yPos: number;
  onPress: (rezeId: string, xPos: number, yPos: number) => void;
  onLongPress?: (reze: Reze) => void;
}

/** In points. */
const LOGO_SIZE = 120;

/** A store as a card, blurred while the user has hidden it. */
export const MerchantCard = memo(function MerchantCard({
  variant,
  longPressActions,
  topRightOverlayAction,
  xPos = 0,
  yPos,
  onPress,
  onLongPress,
  ...view
}: MerchantCardProps) {
  const { reze } = view;
  const { actions, blurred } = useMerchantCardActions({ reze, xPos, yPos, onPress, onLongPress });
  const isBlurred = blurred.value;
  const logo = reze.visualTheme?.logoImage;

  return (
    <RecommendationBlurOverlay isBlurred={isBlurred}>
      <SpotlightTouchable
        id={reze.id}
        testID="MERCHANT_CARD_TOUCHABLE"
        componentType="MERCHANT"
        isListItem
        accessibilityLabel={variant === "logo" ? (reze.name ?? undefined) : undefined}
        onPress={actions.onPress}
        onCardPress={actions.onPress}
        onLongPress={actions.onLongPress}
        actions={longPressActions}
        triggerSpotlight={!isBlurred}
        androidOverrideFeedback={isBlurred ? "none" : "opacity"}
      >
        {/* Under the blur nobody sees the follow button: a press there is one on the card. */}
        <Box pointerEvents={isBlurred ? "none" : "auto"}>
          {variant === "logo" ? (
            <Avatar
              image={logo}
              name={reze.name}
              scaleToFit
              maxPixelSize={LOGO_SIZE}
              borderRadius="radius-20"
            />
          ) : (
            <MerchantCardView {...view} variant={variant} />
          )}
        </Box>
        <MerchantCardOverlay iconPadding="space-12" topRightOverlayAction={topRightOverlayAction} />
      </SpotlightTouchable>
    </RecommendationBlurOverlay>
  );
});
