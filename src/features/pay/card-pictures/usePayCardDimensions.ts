import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { useTheme } from "@/shared/components/theme/theme";
import { payCardDimensions } from "./payCardLook";

export function usePayCardDimensions() {
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
  return useMemo(() => payCardDimensions(width, spacing["screen-margin"]), [width, spacing]);
}
