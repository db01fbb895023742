import { memo, type ReactNode, useId } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useReducedMotion } from "react-native-reanimated";
import { Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";
import { t } from "@/core/i18n/translator";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { type RadiusToken, useTheme } from "@/shared/components/theme/theme";

/** Of the ring. */
export const BORDER_WIDTH = 1.5;
/** The clear space between the ring and the avatar. */
export const GAP_WIDTH = 1.5;
export const TOTAL_PADDING = BORDER_WIDTH + GAP_WIDTH;
/** The halo lies outside the avatar and leaves it in its place. */
export const CONTAINER_STYLE = { padding: TOTAL_PADDING, margin: -TOTAL_PADDING } as const;
/** What a screen keeps free around an avatar so that its halo isn't clipped. */
export const REQUIRED_PADDING = "space-4";

export const outerBorderRadius = ({ innerBorderRadius }: { innerBorderRadius: number }) =>
  innerBorderRadius + TOTAL_PADDING;

interface IncentiveHaloProps {
  /** The avatar's. */
  borderRadius: RadiusToken;
  isFeatured?: boolean;
  /** The avatar. */
  children: ReactNode;
}

/** The ring around a store's avatar that tells of cash rewards; its colours keep turning. */
export function IncentiveHalo({ borderRadius, isFeatured = false, children }: IncentiveHaloProps) {
  const { borderRadii } = useTheme();
  const gradient = isFeatured
    ? TOVO_CASH_COLORS.featuredAvatarBorderGradient
    : TOVO_CASH_COLORS.avatarBorderGradient;
  const radius = outerBorderRadius({ innerBorderRadius: borderRadii[borderRadius] });
  return (
    <View accessibilityLabel={t("TovoCash.Outline.A11y")} testID="incentive_halo">
      <View style={styles.container}>
        <TurningRing radius={radius} gradient={gradient} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Hugs the avatar also where a row stretches what stands in it.
  container: { ...CONTAINER_STYLE, alignSelf: "flex-start" },
  hidden: { ...StyleSheet.absoluteFill, opacity: 0 },
});

/** Opacities at the start, after each third of the turn, right after the second and at the end. */
const fading = (start: number, third: number, twoThirds: number, after: number, end: number) => ({
  animationName: {
    "0%": { opacity: start },
    "33%": { opacity: third },
    "66%": { opacity: twoThirds },
    "67%": { opacity: after },
    "100%": { opacity: end },
  },
  animationDuration: 6000,
  animationIterationCount: "infinite" as const,
  animationTimingFunction: "linear" as const,
});

/**
 * The gradient turns by fading between rings that stand still: turning it inside its shape would draw the ring
 * anew in every frame. The first ring always shows, the second fades in over it, then the third over both,
 * which at last fades out again.
 */
const turns = [
  { angle: 120, style: fading(0, 1, 1, 0, 0) },
  { angle: 240, style: fading(0, 0, 1, 1, 0) },
];

interface RingProps {
  radius: number;
  gradient: Gradient;
}

/** A list that gives its row another store leaves the ring as it is. */
const TurningRing = memo(({ radius, gradient }: RingProps) => {
  const isStill = useReducedMotion();
  return (
    <View style={[StyleSheet.absoluteFill, { borderRadius: radius, overflow: "hidden" }]}>
      <Ring radius={radius} gradient={gradient} angle={0} />
      {!isStill &&
        turns.map(({ angle, style }) => (
          <Animated.View key={angle} style={[styles.hidden, style]}>
            <Ring radius={radius} gradient={gradient} angle={angle} />
          </Animated.View>
        ))}
    </View>
  );
});

interface Gradient {
  readonly start: { readonly x: number; readonly y: number };
  readonly end: { readonly x: number; readonly y: number };
  readonly locations: readonly number[];
  readonly colors: readonly string[];
}

/** The line lies on the edge and its outer half is clipped, so that no size need be known. */
function Ring({ radius, gradient, angle }: RingProps & { angle: number }) {
  const id = useId().replace(/\W/g, "");
  const start = turned(gradient.start, angle);
  const end = turned(gradient.end, angle);
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
          {gradient.colors.map((color, index) => (
            <Stop key={color} offset={gradient.locations[index]} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect
        width="100%"
        height="100%"
        rx={radius}
        fill="none"
        stroke={`url(#${id})`}
        strokeWidth={2 * BORDER_WIDTH}
      />
    </Svg>
  );
}

/** A point of the unit square, turned about its middle. */
function turned({ x, y }: Gradient["start"], degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const [dx, dy] = [x - 0.5, y - 0.5];
  return {
    x: 0.5 + dx * Math.cos(angle) - dy * Math.sin(angle),
    y: 0.5 + dx * Math.sin(angle) + dy * Math.cos(angle),
  };
}
