import { Dimensions } from "react-native";

interface Sizing {
  baseSize: number;
  /** Of a window on which the text has its base size. */
  referenceHeight?: number;
  minSize?: number;
  maxSize?: number;
  scaleMultiplier?: number;
}

/** The size of a text that grows with the app's window. */
export function calculateResponsiveFontSize({
  baseSize,
  referenceHeight = 812,
  minSize = baseSize * 0.7,
  maxSize = baseSize * 1.3,
  scaleMultiplier = 1,
}: Sizing) {
  const { height } = Dimensions.get("window");
  const size = baseSize * (height / referenceHeight) * scaleMultiplier;
  return Math.min(maxSize, Math.max(minSize, size));
}

export function calculateTitleFontSize() {
  const fontSize = calculateResponsiveFontSize({
    baseSize: 84,
    minSize: 60,
    maxSize: 120,
    scaleMultiplier: 0.88,
  });
  return { fontSize, lineHeight: fontSize * 1.02 };
}

export function calculateArtistNameFontSize() {
  const fontSize = calculateResponsiveFontSize({
    baseSize: 32,
    minSize: 32,
    maxSize: 52,
    scaleMultiplier: 1.1,
  });
  return { fontSize, lineHeight: fontSize * 1.2 };
}
