import type { ReactNode } from "react";
import type { HostInstance } from "react-native";
import { type AnimatedRef, type MeasuredDimensions, measure } from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { useInSheet } from "@/shared/components/sheets/sheetContext";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { type SpotlightRequest, useSpotlight } from "./spotlightContext";
import { useCardContexts } from "./useCardContexts";

interface Options extends Pick<SpotlightRequest, "id" | "actions" | "componentType"> {
  onCardPress?: () => void;
  /** Offers the actions in a sheet, without lifting the card. */
  useSheet?: boolean;
}

/** A card, and the view that shows where it stands. */
export interface SpotlightCard {
  component: ReactNode;
  animatedRef: AnimatedRef<HostInstance>;
}

/** The lifted card has left the screen by then. */
const CARD_PRESS_DELAY = 100;

/** Gives the function that lifts a card and shows its actions. Those come in a sheet where lifting isn't possible. */
export function useSpotlightAction({ id, actions, componentType, onCardPress, useSheet = false }: Options) {
  const { showSpotlight } = useSpotlight();
  const { isAccessibleFontScale } = useTextScaleSettings();
  // There a lifted card would lie below the sheet.
  const isInSheet = useInSheet();
  const inCardContexts = useCardContexts();

  const { send } = useActions(() => ({
    show(layout: MeasuredDimensions | null, component?: ReactNode) {
      showSpotlight({
        id,
        actions,
        componentType,
        onCardPress: () => setTimeout(() => onCardPress?.(), CARD_PRESS_DELAY),
        lifted: layout && component ? { layout, component: inCardContexts(component) } : undefined,
      });
    },
    createSpotlight({ component, animatedRef }: SpotlightCard) {
      if (isAccessibleFontScale || isInSheet || useSheet || !animatedRef.current) return send.show(null);
      // The card can't travel to the UI thread: it waits here for its measures.
      const show = (layout: MeasuredDimensions | null) => send.show(layout, component);
      scheduleOnUI(() => {
        "worklet";
        scheduleOnRN(show, measure(animatedRef));
      });
    },
  }));
  return send.createSpotlight;
}
