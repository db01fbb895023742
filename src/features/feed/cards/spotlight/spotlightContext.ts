import { createContext, type ReactNode, useContext } from "react";
import type { MeasuredDimensions } from "react-native-reanimated";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

export interface SpotlightAction {
  icon: IconName;
  /** Differs among the actions of one card. */
  text: string;
  color?: ColorToken;
  onPress: () => void;
}

export type SpotlightComponentType = "PRODUCT" | "MERCHANT";

export interface LiftedCard {
  /** Where the card stands on the screen. */
  layout: MeasuredDimensions;
  /** The card as it is drawn a second time, above the screen. */
  component: ReactNode;
}

export interface SpotlightRequest {
  /** Of what the card shows. */
  id: string;
  actions: readonly SpotlightAction[];
  componentType: SpotlightComponentType;
  /** A press on the lifted card. */
  onCardPress: () => void;
  /** Without it the actions come in a sheet. */
  lifted?: LiftedCard;
}

/** Outside its provider nothing is shown. */
export const SpotlightContext = createContext({
  showSpotlight: (_request: SpotlightRequest): void => undefined,
});

export const useSpotlight = () => useContext(SpotlightContext);
