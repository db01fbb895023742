import type { AccessibilityRole } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import type { SpacingToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  /** Until it is known, a placeholder stands for it. */
  title?: string | null;
  /** Default "headerNormal". */
  variant?: TextVariant;
  /** Default "header". */
  accessibilityRole?: AccessibilityRole;
  /** For a title within something that has margins. */
  hideGutters?: boolean;
  /** Default "space-16". */
  paddingBottom?: SpacingToken;
  /** Default 2. */
  numberOfLines?: number;
}

/** The title at the top of a screen's content. */
export function LargeTitle({
  title,
  variant = "headerNormal",
  accessibilityRole = "header",
  hideGutters = false,
  paddingBottom = "space-16",
  numberOfLines = 2,
}: Props) {
  return (
    <Box paddingHorizontal={hideGutters ? undefined : "screen-margin"} paddingBottom={paddingBottom}>
      {title ? (
        <Text
          variant={variant}
          accessibilityRole={accessibilityRole}
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          maxFontSizeMultiplier={2}
        >
          {title}
        </Text>
      ) : (
        <PlaceholderBox isText width={150} height={30} />
      )}
    </Box>
  );
}
