import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props {
  placeholderText: string;
  color?: ColorToken;
}

export const DynamicBottomTabBarPlaceholderText = ({ placeholderText, color = "text-tertiary" }: Props) => (
  <Text
    variant="bodyLarge"
    color={color}
    width="100%"
    textAlign="center"
    numberOfLines={1}
    ellipsizeMode="tail"
    maxFontSizeMultiplier={1.5}
  >
    {placeholderText}
  </Text>
);
