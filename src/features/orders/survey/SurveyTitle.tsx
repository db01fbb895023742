import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/** Keeps clear of the sheet's closing button. Large letters begin below it, and need the width. */
export function SurveyTitle({ children }: { children: string }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Text
      variant="headerNormal"
      textAlign="center"
      accessibilityRole="header"
      paddingHorizontal={isAccessibleFontScale ? undefined : "space-32"}
    >
      {children}
    </Text>
  );
}
