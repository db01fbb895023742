import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";

interface Props {
  text: string;
  /** In characters. */
  maxLength: number;
  /** "dark", the default, stands on a store's colour. */
  badgeTheme?: keyof typeof themes;
  /** A press on it leads on. */
  chevron?: boolean;
}

const themes = {
  dark: { background: "bg-overlay-fixed-dark-40", color: "text-fixed-light" },
  light: { background: "bg-fill-brand-secondary", color: "text-brand" },
} as const;

/** A discount in a word, such as the code that has to be typed. */
export function DiscountBadge({ text, maxLength, badgeTheme = "dark", chevron = false }: Props) {
  const { background, color } = themes[badgeTheme];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="space-2"
      flexShrink={1}
      paddingHorizontal="space-6"
      borderRadius="radius-6"
      backgroundColor={background}
    >
      <Text variant="captionBold" color={color} numberOfLines={1} maxFontSizeMultiplier={1.2} flexShrink={1}>
        {text.length > maxLength ? `${text.slice(0, maxLength)}…` : text}
      </Text>
      {chevron && <Icon name="bold-right-chevron" size="s" color={color} />}
    </Box>
  );
}
