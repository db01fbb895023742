import type { ReactElement } from "react";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import type { DismissModal } from "@/shared/components/modal/types";
import { PressableText } from "@/shared/components/text/PressableText";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, RadiusToken, TextVariant } from "@/shared/components/theme/theme";

export interface AlertParams {
  title: string | ReactElement;
  message?: string | ReactElement;
  messageTextVariant?: TextVariant;
  messageTextColor?: ColorToken;
  cancelText?: string;
  /** Also when the alert is closed with the back button, a press beside it or a swipe. */
  onCancel?: () => void;
  negativeText?: string;
  onNegative?: () => void;
  positiveText?: string;
  onPositive?: () => void;
  destructiveText?: string;
  onDestructive?: () => void;
  /** Of the buttons. */
  borderRadii?: RadiusToken;
  testID?: string;
}

interface AlertBoxProps extends AlertParams {
  /** Closes the box when any button is pressed. The button then acts, unless the box was closing already. */
  onAction?: DismissModal;
}

/** On tablets, where lines over the whole width would be hard to read. */
const MAX_WIDTH = 480;

export function AlertBox({
  title,
  message,
  messageTextVariant = "bodySmall",
  messageTextColor = "text",
  borderRadii,
  testID,
  onAction,
  ...alert
}: AlertBoxProps) {
  const buttons = [
    { text: alert.cancelText, act: alert.onCancel, testID: "ALERT_CANCEL", variant: "outlined" },
    { text: alert.negativeText, act: alert.onNegative, testID: "ALERT_NEGATIVE", variant: "outlined" },
    { text: alert.positiveText, act: alert.onPositive, testID: "ALERT_POSITIVE", variant: "secondary" },
    {
      text: alert.destructiveText,
      act: alert.onDestructive,
      testID: "ALERT_DESTRUCTIVE",
      variant: "dangerous",
    },
  ] as const;
  const { fontScale, isAccessibleFontScale } = useTextScaleSettings();
  const shownButtons = buttons.filter(({ text }) => text);
  // Three side by side have no room for larger words.
  const areMany = shownButtons.length > 2;
  const isStacked = isAccessibleFontScale || (areMany && fontScale > 1);

  return (
    <Box paddingVertical="space-32" paddingHorizontal="space-24" testID={testID}>
      <ElevatedBox
        backgroundColor="bg-fill"
        alignSelf="center"
        width="100%"
        maxWidth={MAX_WIDTH}
        borderRadius="radius-20"
        shadow="navL"
      >
        <Box padding="space-24">
          {typeof title === "string" ? (
            <PressableText variant="sectionTitle" accessibilityRole="header">
              {title}
            </PressableText>
          ) : (
            title
          )}
          {typeof message === "object" && message}
          {typeof message === "string" && !!message && (
            <PressableText
              variant={messageTextVariant}
              color={messageTextColor}
              marginTop="space-8"
              accessibilityRole="text"
            >
              {message}
            </PressableText>
          )}
          {shownButtons.length > 0 && (
            <Box flexDirection={isStacked ? "column" : "row"} gap="space-8" marginTop="space-16">
              {shownButtons.map(({ text, act, testID, variant }) => (
                <Box key={testID} flex={isStacked ? undefined : 1}>
                  <Button
                    size="m"
                    text={text}
                    accessibilityLabel={text}
                    testID={testID}
                    variant={variant}
                    borderRadii={borderRadii}
                    paddingHorizontal={areMany ? "space-8" : undefined}
                    animateOnPress={false}
                    onPress={() => {
                      if (onAction?.() !== false) act?.();
                    }}
                  />
                </Box>
              ))}
            </Box>
          )}
        </Box>
      </ElevatedBox>
    </Box>
  );
}
