import { type NavigationState, type PartialState, useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from "react";
import { type HostInstance, Platform, StyleSheet } from "react-native";
import Animated, { cubicBezier, useReducedMotion } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { leaveFocusOutside } from "@/platform/coverage";
import { BorderRadii, type RadiusToken } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";

/** Milliseconds. */
const DURATION = 300;
/** Milliseconds until a busy phone, too, has drawn it. */
const DONE_AFTER = 450;
/** Milliseconds: a screen that opens later has been asked for by something else. */
const PATIENCE = 100;

interface Zoom {
  /** Where on the screen the source stands. */
  place: DOMRect;
  borderRadius: RadiusToken;
  registeredAt: number;
  /** The key of the screen that grows out of it. */
  into?: string;
}

let zoom: Zoom | undefined;

interface Options {
  /** Of the source's corners. Default "radius-12". */
  borderRadius?: RadiusToken;
}

/** Lets the screen that opens next grow out of this view. To be called right before going there. */
export function registerZoomTransitionSource(
  source: RefObject<HostInstance | null>,
  { borderRadius = "radius-12" }: Options = {},
) {
  const place = source.current?.getBoundingClientRect?.();
  zoom = place?.width ? { place, borderRadius, registeredAt: Date.now() } : undefined;
}

/** For a stack's router: gives the source to the screen that an action has opened. */
export function zoomIntoNewScreen(
  before: NavigationState,
  after: NavigationState | PartialState<NavigationState>,
) {
  const key = after.routes.at(-1)?.key;
  if (!zoom || zoom.into || before.routes.some((route) => route.key === key)) return;
  zoom = Date.now() - zoom.registeredAt < PATIENCE ? { ...zoom, into: key } : undefined;
}

interface Props {
  /** The screen's key. */
  screen: string;
  options: NativeStackNavigationOptions;
  children: ReactNode;
}

/** Lets a screen grow if it has a source, and no other way of its own to come. */
export function ZoomedScreen({ screen, options: { presentation, animation }, children }: Props) {
  const isStill = useReducedMotion();
  const own = useConst(() =>
    zoom?.into === screen && !presentation && !animation && !isStill ? zoom : undefined,
  );
  return own ? <GrowingScreen zoom={own}>{children}</GrowingScreen> : children;
}

// Keeps the page before in sight meanwhile. Phones do so only for a transition: in this one it stands still.
const overPageBefore: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: "transparent" },
  ...(Platform.OS === "web" ? { presentation: "transparentModal" } : { animation: "fade_from_bottom" }),
};

/** The screen itself stands still: what grows is the window through which it is seen. */
function GrowingScreen({ zoom: { place, borderRadius }, children }: { zoom: Zoom; children: ReactNode }) {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const window = useRef<HostInstance>(null);
  const [growth, setGrowth] = useState<ReturnType<typeof growFrom>>();

  useLayoutEffect(() => {
    const area = window.current?.getBoundingClientRect?.();
    if (!area?.height) return;
    setGrowth(growFrom(place, BorderRadii[borderRadius], area));
    navigation.setOptions(overPageBefore);
    leaveFocusOutside(window.current);
    const timer = setTimeout(() => {
      setGrowth(undefined);
      navigation.setOptions({ presentation: undefined, animation: undefined });
    }, DONE_AFTER);
    return () => clearTimeout(timer);
  }, [place, borderRadius, navigation]);

  return (
    <>
      {growth && (
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: colors["bg-overlay-fixed-dark-20"] }, dimming]}
        />
      )}
      <Animated.View
        ref={window}
        style={[
          StyleSheet.absoluteFill,
          styles.window,
          { backgroundColor: colors["bg-fill"] },
          growth?.window,
        ]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, growth?.screen]}>{children}</Animated.View>
      </Animated.View>
    </>
  );
}

// The easing is STANDARD_EASING, as styles take it.
const timing = { animationDuration: DURATION, animationTimingFunction: cubicBezier(0.45, 0, 0.15, 1) };
/** Of the page before, so that the window has an edge also where both are white. */
const dimming = { ...timing, animationName: { from: { opacity: 0 }, to: { opacity: 1 } } };
const open = { top: 0, left: 0, right: 0, bottom: 0 };

function growFrom(place: DOMRect, borderRadius: number, area: DOMRect) {
  const top = place.top - area.top;
  const left = place.left - area.left;
  const right = area.right - place.right;
  const bottom = area.bottom - place.bottom;
  return {
    window: {
      ...timing,
      animationName: {
        from: { top, left, right, bottom, borderRadius, opacity: 0 },
        "30%": { opacity: 1 },
        "70%": { borderRadius },
        to: { ...open, borderRadius: 0 },
      },
    },
    screen: {
      ...timing,
      animationName: { from: { top: -top, left: -left, right: -right, bottom: -bottom }, to: open },
    },
  };
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
});
