import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import type { RadiusToken, TextVariant } from "@/shared/components/theme/theme";
import { BadgeIcon } from "./BadgeIcon";
import { type BadgeVariant, badgeLooks } from "./badgeVariant";

interface BadgeProps {
  variant: BadgeVariant;
  text?: string | null;
  /** Such as the price before a discount. */
  strikethroughText?: string | null;
  /** Default: what the texts say. */
  accessibilityLabel?: string;
  /** Default: "badgeBold", and "badge" for the struck text. */
  textVariant?: TextVariant;
  /** Default "radius-4". */
  borderRadius?: RadiusToken;
  /** Without it the text grows little with the user's text size, to stay on a card's picture. */
  allowTextGrowth?: boolean;
  /** In points. Default: as wide as its content. */
  width?: number;
  testID?: string | null;
}

/** A short text in a coloured pill. */
export function Badge({
  variant,
  text,
  strikethroughText,
  accessibilityLabel,
  textVariant,
  borderRadius = "radius-4",
  allowTextGrowth = false,
  width,
  testID = "badge",
}: BadgeProps) {
  const { backgroundColor, color, icon, gradient, hasShadow } = badgeLooks(variant);
  const line = {
    color,
    numberOfLines: 1,
    ellipsizeMode: "tail",
    maxFontSizeMultiplier: allowTextGrowth ? undefined : 1.2,
    style: hasShadow && styles.shadow,
  } as const;
  return (
    <Box
      accessible
      accessibilityLabel={accessibilityLabel}
      testID={testID || "badgeBox"}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="space-2"
      alignSelf={icon && "flex-start"}
      flexShrink={1}
      minWidth={Spacing["space-24"]}
      maxWidth="100%"
      width={width}
      paddingVertical="space-2"
      paddingHorizontal="space-4"
      borderRadius={borderRadius}
      overflow="hidden"
      backgroundColor={gradient ? undefined : backgroundColor}
    >
      {gradient && <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />}
      {icon && <BadgeIcon iconName={icon} color={color} />}
      {!!text && (
        <Text variant={textVariant ?? "badgeBold"} flexShrink={1} {...line}>
          {text}
        </Text>
      )}
      {!!strikethroughText && (
        // It gives way before the text does.
        <Text
          variant={textVariant ?? "badge"}
          textDecorationLine="line-through"
          opacity={0.7}
          flexShrink={10_000}
          {...line}
        >
          {strikethroughText}
        </Text>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  shadow: {
    textShadowColor: "rgba(0, 0, 0, 0.9)",
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 3,
  },
});
