import type { ReactNode } from "react";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { FastImage } from "@/shared/components/images/FastImage";
import { Text } from "@/shared/components/text/Text";
import { type ButtonVariant, type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { TextButton } from "./TextButton";

interface ButtonProps {
  buttonTitle?: string;
  buttonVariant?: ButtonVariant;
  buttonDisabled?: boolean;
  /** Default "text". */
  buttonStyle?: "text" | "important";
  action?: () => void;
}

interface Props extends ButtonProps, Omit<BoxProps, "children"> {
  title: string;
  children?: ReactNode;
  /** A picture beside the texts. */
  rightView?: number | { uri: string };
  footer?: ReactNode;
}

/** Tells of one thing, with what can be done about it. */
export const InteractiveCard = ({
  title,
  children,
  buttonTitle,
  buttonVariant,
  buttonDisabled = false,
  buttonStyle = "text",
  action,
  rightView,
  footer,
  ...box
}: Props) => (
  <Box {...box}>
    <Box flexDirection="row">
      <Box flex={1}>
        <Text variant="sectionTitle" accessibilityRole="header">
          {title}
        </Text>
        <Box flex={1} paddingTop="space-16">
          {children}
        </Box>
        <InteractiveCardButton
          buttonTitle={buttonTitle}
          buttonVariant={buttonVariant}
          buttonDisabled={buttonDisabled}
          buttonStyle={buttonStyle}
          action={action}
        />
      </Box>
      {rightView !== undefined && (
        <Box flex={0.45} aspectRatio={1} marginTop="space-8" marginLeft="space-16">
          <FastImage source={rightView} style={{ width: "100%", height: "100%" }} />
        </Box>
      )}
    </Box>
    {footer}
  </Box>
);

function InteractiveCardButton({
  buttonTitle,
  buttonVariant,
  buttonDisabled,
  buttonStyle,
  action,
}: ButtonProps) {
  const { buttonVariants } = useTheme();
  if (!buttonTitle || !action) return null;
  if (buttonStyle === "important") {
    return (
      <Box paddingTop="space-16" alignSelf="flex-start">
        <Button variant={buttonVariant} text={buttonTitle} disabled={buttonDisabled} onPress={action} />
      </Box>
    );
  }
  const color: ColorToken | undefined = buttonVariant && buttonVariants[buttonVariant].backgroundColor;
  return (
    <Box paddingTop="space-24">
      <TextButton color={color} disabled={buttonDisabled} textPaddingHorizontal="space-0" onPress={action}>
        {buttonTitle}
      </TextButton>
    </Box>
  );
}
