import { useTheme } from "@app/minis-legacy-sdk";
import {
  NavigationContainer as Container,
  DefaultTheme,
  type NavigationContainerProps,
  NavigationIndependentTree,
} from "@react-navigation/native";
import { useMemo } from "react";

/** The page's screens are none of the app's, and leave the browser's title alone. Their headers look like the app's. */
export function NavigationContainer(props: NavigationContainerProps) {
  const { colors, fontOfWeight } = useTheme();
  const theme = useMemo(() => {
    // The family has the weight.
    const font = (weight: string) =>
      ({ fontFamily: fontOfWeight[weight] ?? "", fontWeight: "normal" }) as const;
    return {
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        background: colors["bg-fill"],
        card: colors["bg-fill"],
        text: colors.text,
      },
      fonts: { regular: font("400"), medium: font("600"), bold: font("600"), heavy: font("700") },
    };
  }, [colors, fontOfWeight]);
  return (
    <NavigationIndependentTree>
      <Container theme={theme} {...props} documentTitle={{ enabled: false }} />
    </NavigationIndependentTree>
  );
}
