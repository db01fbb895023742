import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  label?: string | null;
  color?: ColorToken;
  variant?: TextVariant;
}

/** One line of text under a product's picture. */
export const ProductCardLabel = ({ label, color = "text", variant = "caption" }: Props) => (
  <Text variant={variant} color={color} numberOfLines={1} ellipsizeMode="tail">
    {label}
  </Text>
);

export const ProductCardVariantTitle = ({ label }: Pick<Props, "label">) => (
  <ProductCardLabel label={label} color="text-secondary" />
);
