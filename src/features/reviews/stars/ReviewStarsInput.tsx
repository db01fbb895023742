import { type ReactNode, useState } from "react";
import { Keyboard } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { RatingStar } from "@/features/feed/cards/product/RatingStar";
import { playImpact } from "@/platform/haptics";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useTheme } from "@/shared/components/theme/theme";
import { BROWSER_SCROLLING } from "@/shared/components/touchable/browserScrolling";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { MAX_STARS } from "@/shop/reviews/rating";
import { ratingAt } from "./reviewableOrder";

interface Props {
  /** From 1 to 5; 0 before the first choice. */
  value: number;
  /** Gets the choice once, when the finger lifts. */
  onChange: (rating: number) => void;
  dismissKeyboardOnPress?: boolean;
}

const STARS = Array.from({ length: MAX_STARS }, (_, index) => index + 1);
/** In points. */
const STAR_SIZE = 24;
/** Each star has a little room around it. */
const WIDTH = MAX_STARS * 30;
const SPRING = { damping: 16, stiffness: 220, mass: 1 };

/** Stars to press, or to drag a finger across: they follow it. */
export function ReviewStarsInput({ value, onChange, dismissKeyboardOnPress = false }: Props) {
  const { colors } = useTheme();
  const [underFinger, setUnderFinger] = useState(0);
  const current = underFinger || value;
  const latest = useSharedValue(0);

  const { send } = useActions(() => ({
    follow(rating: number) {
      setUnderFinger(rating);
      playImpact();
    },
    lift(rating: number) {
      setUnderFinger(0);
      if (rating) choose(rating);
    },
  }));
  const choose = (rating: number) => {
    if (dismissKeyboardOnPress) Keyboard.dismiss();
    onChange(rating);
  };
  const drag = usePanGesture({
    [BROWSER_SCROLLING]: "pan-y",
    testID: "review-stars",
    // Sooner than a row that can be swiped aside takes the finger.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onUpdate: ({ x }) => {
      const rating = ratingAt(x, WIDTH, MAX_STARS);
      if (rating === latest.get()) return;
      latest.set(rating);
      scheduleOnRN(send.follow, rating);
    },
    onDeactivate: ({ canceled }) => {
      scheduleOnRN(send.lift, canceled ? 0 : latest.get());
      latest.set(0);
    },
  });

  return (
    <GestureDetector gesture={drag}>
      <Box flexDirection="row" width={WIDTH}>
        {STARS.map((star) => (
          <Touchable
            key={star}
            testID={`Star${star}`}
            style={{ flex: 1 }}
            feedback="none"
            accessibilityLabel={t("Reviews.DisplayRating.RatedStars", { stars: star, total: MAX_STARS })}
            accessibilityState={{ selected: star === current }}
            onPress={() => choose(star)}
          >
            <AnimatedStar index={star - 1} currentRating={current}>
              <RatingStar
                size={STAR_SIZE}
                fillColor={colors["icon-stars"]}
                fillPercentage={star <= current ? 100 : 0}
              />
            </AnimatedStar>
          </Touchable>
        ))}
      </Box>
    </GestureDetector>
  );
}

interface AnimatedStarProps {
  index: number;
  currentRating: number;
  children: ReactNode;
}

/** The last star of the choice is the largest. */
function AnimatedStar({ index, currentRating, children }: AnimatedStarProps) {
  const scale = index === currentRating - 1 ? 1.2 : 1;
  const style = useAnimatedStyle(() => ({ transform: [{ scale: withSpring(scale, SPRING) }] }));
  return (
    <ReanimatedBox alignItems="center" paddingVertical="space-8" style={style}>
      {children}
    </ReanimatedBox>
  );
}
