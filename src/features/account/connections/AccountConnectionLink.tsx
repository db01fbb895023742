/*
 * Draws six dots whose brightness runs along the row without end, or an unlink icon. The keyframes
 * are built once when the module loads; with reduced motion the dots stand still.
 */
import { css, useReducedMotion } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";

/**
 * In milliseconds; six steps make a round of 1860.
 */
const STEP = 310;
/** The first dot's at each step. Every further dot does the same one step later. */
const OPACITIES = [0.01, 0, 0.1, 0.4, 0.1, 0.05];
/**
 * For dots that stand still, since most of the steps would leave them almost unseen.
 */
const BRIGHTEST = Math.max(...OPACITIES);

const dots = OPACITIES.map((_, dot) => {
  // A negative index counts from the end, which closes the circle: dot 1 gets 0.05, 0.01, 0, 0.1,
  // 0.4, 0.1, so it is brightest one step after dot 0.
  const values = OPACITIES.map((_, step) => OPACITIES.at(step - dot) as number);
  // Each value is reached at the end of its step, the last at 100%.
  const steps = values.map((opacity, step) => [`${(100 * (step + 1)) / values.length}%`, { opacity }]);
  return css.create({
    running: {
      animationName: css.keyframes({ "0%": { opacity: values[0] }, ...Object.fromEntries(steps) }),
      animationDuration: STEP * values.length,
      animationTimingFunction: "ease-in-out",
      animationIterationCount: "infinite",
    },
  }).running;
});

/** Between two logos: light that runs from one to the other, or a broken link. */
export function AccountConnectionLink({ disconnected = false }: { disconnected?: boolean }) {
  const isStill = useReducedMotion();
  if (disconnected) {
    return <Icon name="unlink" size="l" color="text-secondary" testID="connection-unlink" />;
  }
  return (
    <HStack gap="space-4" testID="connection-animation-dots">
      {dots.map((running, dot) => (
        <ReanimatedBox
          key={String(dot)}
          testID={`animation-dot-${dot}`}
          width={4}
          height={4}
          borderRadius="radius-max"
          backgroundColor="bg-fill-brand"
          style={isStill ? { opacity: BRIGHTEST } : running}
        />
      ))}
    </HStack>
  );
}
