import { type Signal, signal } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { useConst } from "@/core/state/hooks";

interface PromotionsScreenHeaderAnimation {
  /** Of the promotion's line, in points; 0 until it is laid out. */
  titleBarHeight: Signal<number>;
}

const measures = (): PromotionsScreenHeaderAnimation => ({ titleBarHeight: signal(0) });

export const PromotionsScreenHeaderAnimationContext = createContext(measures());

export const usePromotionsScreenHeaderAnimation = () => useContext(PromotionsScreenHeaderAnimationContext);

/** Around a screen that can have a promotion at its top. */
export const PromotionsScreenHeaderAnimationProvider = ({ children }: { children: ReactNode }) => (
  <PromotionsScreenHeaderAnimationContext value={useConst(measures)}>
    {children}
  </PromotionsScreenHeaderAnimationContext>
);
