import type { ViewStyle } from "react-native";
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { PILL_HEIGHT } from "@/shared/components/sheets/spotlightMetrics";
import { ActionPill } from "./ActionPill";
import type { SpotlightAction } from "./spotlightContext";
import { marginAfterScaling, PILL_GAP, type SpotlightPlacement } from "./spotlightPlacement";

interface Props
  extends Pick<SpotlightPlacement, "scale" | "isOnLeftSide" | "pills" | "pillsEndWithCard" | "pillsWidth"> {
  actions: readonly SpotlightAction[];
  cardWidth: number;
  cardHeight: number;
  /** Of lifting the card. */
  progress: SharedValue<number>;
  dismiss: () => void;
}

const SLIDE = { corner: 80, bottom: 64 };
/** The last pill in the corner stands below the card. */
const LAST_PILL_OFFSET = 100;

/** The actions of a lifted card, in the box that the card has before it grows. */
export function ActionPills({
  actions,
  cardWidth,
  cardHeight,
  scale,
  isOnLeftSide,
  pills,
  pillsEndWithCard,
  pillsWidth,
  progress,
  dismiss,
}: Props) {
  const besideCard = marginAfterScaling(scale, cardWidth);
  const belowCard = marginAfterScaling(scale, cardHeight);
  const isInCorner = pills === "corner";
  const towardsMiddle = isOnLeftSide ? 1 : -1;

  const place: ViewStyle = isInCorner
    ? {
        bottom: -(PILL_HEIGHT + belowCard + PILL_GAP),
        [isOnLeftSide ? "left" : "right"]: cardWidth + besideCard + PILL_GAP,
        alignItems: isOnLeftSide ? "flex-start" : "flex-end",
      }
    : {
        top: cardHeight + belowCard + PILL_GAP,
        [pillsEndWithCard ? "right" : "left"]: -besideCard,
        alignItems: pillsEndWithCard ? "flex-end" : "flex-start",
      };

  const style = useAnimatedStyle(() => {
    const shown = progress.get();
    return {
      opacity: interpolate(shown, [0.7, 1], [0, 1], Extrapolation.CLAMP),
      transform: [
        isInCorner
          ? { translateX: interpolate(shown, [0, 1], [-towardsMiddle * SLIDE.corner, 0]) }
          : { translateY: interpolate(shown, [0, 1], [-SLIDE.bottom, 0]) },
        { scale: Math.min(shown, 1) },
      ],
    };
  });

  return (
    <ReanimatedBox
      position="absolute"
      width={pillsWidth}
      gap="space-12"
      pointerEvents="box-none"
      style={[place, style]}
    >
      {actions.map((action, index) => (
        <ActionPill
          key={action.text}
          {...action}
          offset={isInCorner && index === actions.length - 1 ? -towardsMiddle * LAST_PILL_OFFSET : 0}
          dismiss={dismiss}
        />
      ))}
    </ReanimatedBox>
  );
}
