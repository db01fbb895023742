import { useContext } from "react";
import { SlideContext } from "../contexts";

export function useSlide() {
  const state = useContext(SlideContext);
  if (!state) throw new Error("An input stands only in a slide");
  return state;
}
