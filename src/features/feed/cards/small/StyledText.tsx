import type { FeedCardStyledText } from "@/features/feed/serverTypes";
import { Text, type TextProps } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import { convertServerFontColor, convertServerTextVariant } from "./convertServerStyle";

interface Props extends Omit<TextProps, "children"> {
  text: FeedCardStyledText | null | undefined;
  /** Where the server names none that the app knows. */
  variant: TextVariant;
  color: ColorToken;
}

/** A card's text in the server's style. */
export function StyledText({ text, variant, color, ...props }: Props) {
  if (!text?.text) return null;
  return (
    <Text
      {...props}
      variant={convertServerTextVariant(text.style) ?? variant}
      color={convertServerFontColor(text.fontColor) ?? color}
    >
      {text.text}
    </Text>
  );
}
