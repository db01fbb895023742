import {
  type SharedValue,
  useAnimatedReaction,
  useReducedMotion,
  useSharedValue,
  type WithSpringConfig,
  withSpring,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions, useMountedRef } from "@/core/state/hooks";
import type { DeckCard } from "./layers";

interface Point {
  x: number;
  y: number;
  z: number;
}

/** Where it is. It looks straight at the cards, and its middle is the deck's. */
export type DeckCamera = { readonly [axis in keyof Point]: SharedValue<number> };

interface Stop {
  card: DeckCard;
  /** The depth to fly at, if it isn't the card's own. */
  z?: number;
  /** Whoever is there has to say whether this round is the last one. */
  isCheckpoint?: boolean;
}

export interface DeckFlight {
  /** Of each round, in this order. */
  stops: readonly Stop[];
  /** There the camera starts, and there it goes between two rounds. */
  home: DeckCard;
  /** There it comes to rest after the last one. */
  end: DeckCard;
  cardSize: { width: number; height: number };
  /** From the camera to the card that it visits. */
  distanceToCard: number;
  /** By this share of its way the camera glides past a card. */
  overshoot: number;
  spring: WithSpringConfig;
  /** A worklet, asked at the checkpoint. */
  canFinish: () => boolean;
  /** A worklet, called at the checkpoint of the last round. */
  onLastRound?: () => void;
  /** The camera has come to rest. */
  onComplete: () => void;
}

/**
 * Flies from card to card, round after round, from when `start` is called until it may come to rest. For those who
 * want less motion it stays where it is, and is done as soon as it may be.
 */
export function useDeckCamera({
  stops,
  home,
  end,
  cardSize,
  distanceToCard,
  overshoot,
  spring,
  canFinish,
  onLastRound,
  onComplete,
}: DeckFlight) {
  const x = useSharedValue(home.x + cardSize.width / 2);
  const y = useSharedValue(home.y + cardSize.height / 2);
  const z = useSharedValue(home.z + distanceToCard);
  /** Counts the ways from card to card, through all rounds. None before the start. */
  const leg = useSharedValue(0);
  const isLastRound = useSharedValue(false);
  const isStill = useReducedMotion();

  // Springs also end when their view goes, and then nobody waits any more.
  const isMounted = useMountedRef();
  const { send } = useActions(() => ({
    complete() {
      if (isMounted.current) onComplete();
    },
  }));

  function moveCameraTo(aim: Point, callback: () => void) {
    "worklet";
    const ended = { count: 0 };
    const onEnd = () => {
      "worklet";
      ended.count += 1;
      if (ended.count === 3) callback();
    };
    x.value = withSpring(aim.x, spring, onEnd);
    y.value = withSpring(aim.y, spring, onEnd);
    z.value = withSpring(aim.z, spring, onEnd);
  }

  function moveCameraToCard(card: Point, share: number, callback: () => void) {
    "worklet";
    const before = {
      x: card.x + cardSize.width / 2,
      y: card.y + cardSize.height / 2,
      z: card.z + distanceToCard,
    };
    const aim = {
      x: before.x + (before.x - x.value) * share,
      y: before.y + (before.y - y.value) * share,
      z: before.z + (before.z - z.value) * share,
    };
    moveCameraTo(aim, callback);
  }

  useAnimatedReaction(
    () => leg.value,
    (current, previous) => {
      if (current === 0 || current === previous || isStill) return;
      const position = (current - 1) % (stops.length + 1);
      if (position === 0 && isLastRound.value) {
        scheduleOnRN(send.complete);
        return;
      }
      const stop = stops[position];
      const card = stop?.card ?? (isLastRound.value ? end : home);
      const isAtRest = !stop && isLastRound.value;
      moveCameraToCard({ x: card.x, y: card.y, z: stop?.z ?? card.z }, isAtRest ? 0 : overshoot, () => {
        "worklet";
        if (stop?.isCheckpoint && canFinish()) {
          isLastRound.value = true;
          onLastRound?.();
        }
        leg.value = current + 1;
      });
    },
  );

  // Their springs would end at once, and the camera would never stop to jump.
  useAnimatedReaction(
    () => isStill && leg.value > 0 && canFinish(),
    (isDone) => {
      if (!isDone || isLastRound.value) return;
      isLastRound.value = true;
      onLastRound?.();
      scheduleOnRN(send.complete);
    },
  );

  /** A worklet. Called again, it does nothing. */
  const start = () => {
    "worklet";
    if (leg.value === 0) leg.value = 1;
  };
  return { camera: { x, y, z } satisfies DeckCamera, start };
}
