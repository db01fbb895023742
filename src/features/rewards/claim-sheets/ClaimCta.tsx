import { Button } from "@/shared/components/buttons/Button";
import type { ButtonSize } from "@/shared/components/buttons/buttonSizes";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";

interface Props {
  text: string;
  size: ButtonSize;
  /** Of the texts around it, which is the button's ground. */
  textColor?: ColorToken;
  textColorReversed?: ColorToken;
  onPress: () => void;
}

/** Leads on from claimed cash, in the colours of its campaign. */
export function ClaimCta({
  text,
  size,
  textColor = "text-fixed-light",
  textColorReversed = "text-fixed-dark",
  onPress,
}: Props) {
  const { colors } = useTheme();
  return (
    <Button
      size={size}
      variant="primary-unbranded"
      text={text}
      style={{ color: colors[textColorReversed], backgroundColor: colors[textColor] }}
      onPress={onPress}
    />
  );
}
