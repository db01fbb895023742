import type { StyleProp, ViewStyle } from "react-native";
import { useTheme } from "@/shared/components/theme/theme";

interface Options {
  contentHasHeader: boolean;
  isEmpty: boolean;
  /** Wins over the rest. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  useGutters?: boolean;
}

/** A list's content: what an empty list says stands in the middle of the screen. */
export function useListContentContainerStyle({
  contentHasHeader,
  isEmpty,
  contentContainerStyle,
  useGutters: hasGutters = false,
}: Options): StyleProp<ViewStyle> {
  const { spacing } = useTheme();
  return [
    // In a browser the list's content is no column by itself.
    isEmpty && !contentHasHeader && { flex: 1, display: "flex", flexDirection: "column" },
    {
      marginHorizontal: hasGutters ? spacing["screen-margin"] : undefined,
      paddingBottom: spacing["space-24"],
    },
    contentContainerStyle,
  ];
}
