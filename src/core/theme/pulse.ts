import { css, cubicBezier } from "react-native-reanimated";

const CYCLE = 1200;
const at = (milliseconds: number) => `${(100 * milliseconds) / CYCLE}%`;

const easeIn = cubicBezier(1 / 3, 0, 2 / 3, 1 / 3);
const easeOut = cubicBezier(1 / 3, 2 / 3, 2 / 3, 1);

const cycleFrom = (opacity: number) =>
  css.keyframes({
    "0%": { opacity },
    [at(380)]: { opacity, animationTimingFunction: easeIn },
    [at(790)]: { opacity: 0.6, animationTimingFunction: easeOut },
    "100%": { opacity: 1 },
  });

const pulsing = cycleFrom(1);

export const pulse = css.create({
  shown: { animationName: pulsing, animationDuration: CYCLE, animationIterationCount: "infinite" },
  /** Fades in during the first cycle. */
  startsTransparent: {
    animationName: [cycleFrom(0), pulsing],
    animationDuration: CYCLE,
    animationDelay: [0, CYCLE],
    animationIterationCount: [1, "infinite"],
  },
});
