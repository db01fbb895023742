import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useMemo } from "react";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { useTheme } from "@/shared/components/theme/theme";

/** The header's looks over a screen that begins with something large of its own. */
export function useHeroHeaderOptions() {
  const { colors } = useTheme();
  const { headerTitleStyle } = useDefaultStackScreenOptions();
  return useMemo(
    () =>
      ({
        /** Over a dark picture. */
        hidden: {
          title: "",
          headerTransparent: true,
          headerTintColor: colors["text-fixed-light"],
          headerTitleStyle: [headerTitleStyle, { color: colors["text-fixed-light"] }],
          headerStyle: { backgroundColor: "transparent" },
        },
        visible: {
          headerTintColor: colors.text,
          headerTitleStyle,
          headerStyle: { backgroundColor: colors["bg-fill"] },
        },
        noTitleOnlyButtons: { title: "", headerTintColor: colors.text, headerTitleStyle },
      }) satisfies Record<string, NativeStackNavigationOptions>,
    [colors, headerTitleStyle],
  );
}

export default useHeroHeaderOptions;
