import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  description: string;
  /** Default 1. */
  numberOfLines?: number;
  color?: ColorToken;
  textVariant?: TextVariant;
  strikethrough?: boolean;
}

/** What is said of a line besides its title. */
export const DescriptionText = ({
  description,
  numberOfLines = 1,
  color = "text-secondary",
  textVariant = "bodySmall",
  strikethrough = false,
}: Props) => (
  <Text
    variant={textVariant}
    color={color}
    numberOfLines={numberOfLines}
    textDecorationLine={strikethrough ? "line-through" : undefined}
  >
    {description}
  </Text>
);
