/*
 * Looks up the main colour of three images. Each has its own state and effect, so one that is slow
 * or fails doesn't hold up the others.
 */
import { useEffect, useState } from "react";
import { extractBackgroundColor, WHITE } from "./colors";

interface Images {
  current?: string;
  previous?: string;
  next?: string;
}

/** The colours of three pictures, white until they are known. */
export function useDynamicBackground({ current, previous, next }: Images) {
  return {
    dynamicColor: useColorOf(current),
    previousDynamicColor: useColorOf(previous),
    nextDynamicColor: useColorOf(next),
  };
}

function useColorOf(imageUrl: string | undefined) {
  const [color, setColor] = useState(WHITE);
  useEffect(() => {
    if (!imageUrl) return;
    // Cleared when the URL changes or the component unmounts, so that a late answer for an old
    // picture can't replace the colour of the new one.
    let isCurrent = true;
    const show = (found: string) => isCurrent && setColor(found);
    extractBackgroundColor(imageUrl).then(show, () => show(WHITE));
    return () => {
      isCurrent = false;
    };
  }, [imageUrl]);
  return color;
}
