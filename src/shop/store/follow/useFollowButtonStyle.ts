import { useEffect } from "react";
import {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import {
  ANIMATION_DURATION_SHORT,
  BOUNCE_ANIMATION_DURATIONS,
  INCOMING_EASING,
  STANDARD_EASING,
} from "@/core/theme/motion";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";

interface Look {
  text: ColorToken;
  background: ColorToken;
  border: ColorToken;
}

const look = (text: ColorToken, background: ColorToken, border = background): Look => ({
  text,
  background,
  border,
});
const filled = (background: ColorToken, border = background) => ({
  follow: look("text", background, border),
  following: look("text", background, border),
});

/** Before and after the user follows the store. */
const looks = {
  subdued: {
    follow: look("text", "bg-fill-secondary"),
    following: look("text-tertiary", "bg-fill", "border"),
  },
  default: {
    follow: look("text-inverse", "bg-fill-inverse"),
    following: look("text-tertiary", "bg-fill-secondary"),
  },
  /** On pictures and dark colours. */
  transparent: {
    follow: look("bg-fill-fixed-light", "bg-overlay-fixed-dark-30", "transparent"),
    following: look("bg-fill-fixed-light", "transparent", "bg-fill-fixed-light"),
  },
  "bg-fill-secondary": filled("bg-fill-secondary"),
  "bg-fill-tertiary": filled("bg-fill-tertiary"),
  "bg-overlay-highlight": filled("bg-overlay-highlight", "border"),
} satisfies Record<string, { follow: Look; following: Look }>;

export type FollowButtonVariant = keyof typeof looks;

export const BUTTON_HEIGHT = 32;

const FADE = { duration: ANIMATION_DURATION_SHORT, easing: STANDARD_EASING };
const [PRESS, RELEASE] = BOUNCE_ANIMATION_DURATIONS;
const PRESSED_SCALE = 0.92;

interface Options {
  variant: FollowButtonVariant;
  isFollowing: boolean;
  /** A colour value, in place of the variant's. */
  backgroundColor?: string;
}

/** The follow button fades from one look to the other, and bounces when it is pressed. */
export function useFollowButtonStyle({ variant, isFollowing, backgroundColor }: Options) {
  const { colors } = useTheme();
  const { follow, following } = looks[variant];
  const backgrounds = [follow, following].map((state) => backgroundColor ?? colors[state.background]);
  const borders = [follow, following].map((state) => colors[state.border]);

  const target = isFollowing ? 1 : 0;
  const crossFade = useSharedValue(target);
  useEffect(() => crossFade.set(withTiming(target, FADE)), [target, crossFade]);
  const scale = useSharedValue(1);

  return {
    followColor: follow.text,
    followingColor: following.text,
    buttonStyle: useAnimatedStyle(() => ({
      transform: [{ scale: scale.get() }],
      backgroundColor: interpolateColor(crossFade.get(), [0, 1], backgrounds),
      borderColor: interpolateColor(crossFade.get(), [0, 1], borders),
    })),
    followLabelStyle: useAnimatedStyle(() => ({ opacity: interpolate(crossFade.get(), [0, 1], [1, 0]) })),
    followingLabelStyle: useAnimatedStyle(() => ({ opacity: crossFade.get() })),
    bounce() {
      scale.set(
        withSequence(
          withTiming(PRESSED_SCALE, { duration: PRESS, easing: INCOMING_EASING }),
          withTiming(1, { duration: RELEASE, easing: STANDARD_EASING }),
        ),
      );
    },
  };
}
