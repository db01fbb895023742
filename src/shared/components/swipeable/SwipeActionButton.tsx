import { useContext, useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import type { ColorToken, RadiusToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { SwipeableRowContext } from "./swipeableRow";

interface SwipeActionButtonProps {
  iconName: IconName;
  text?: string;
  /** Without `text`. */
  accessibilityLabel?: string;
  onPress: () => void;
  /** Points; grows with the text. */
  width: number;
  /** Points. Default 64. */
  minHeight?: number;
  backgroundColor?: ColorToken;
  /** Of the text too. */
  iconColor?: ColorToken;
  borderRadius?: RadiusToken;
  testID?: string;
}

const MAX_SCALE = 1.5;
/** Milliseconds in which the button of a closing row can still be hit. */
const CLOSING_TIME = 500;

/** One of the actions that `SwipeableActions` uncovers. A press closes the row. */
export function SwipeActionButton({
  iconName,
  text,
  accessibilityLabel = text,
  onPress,
  width,
  minHeight = 64,
  backgroundColor,
  iconColor = "text",
  borderRadius,
  testID,
}: SwipeActionButtonProps) {
  const row = useContext(SwipeableRowContext);
  const pressedAt = useRef(-CLOSING_TIME);
  const { send } = useActions(() => ({
    press() {
      const now = performance.now();
      if (now - pressedAt.current < CLOSING_TIME) return;
      pressedAt.current = now;
      onPress();
      row.close();
    },
  }));
  useEffect(
    () => (accessibilityLabel ? row.offer({ label: accessibilityLabel, press: send.press }) : undefined),
    [row, accessibilityLabel, send],
  );
  return (
    <Touchable testID={testID} accessibilityLabel={accessibilityLabel} onPress={send.press}>
      <Box
        width={useAccessibleSize(width, MAX_SCALE)}
        minHeight={minHeight}
        flexGrow={1}
        alignItems="center"
        justifyContent="center"
        gap="space-4"
        backgroundColor={backgroundColor}
        borderRadius={borderRadius}
      >
        <Icon name={iconName} size="l" color={iconColor} />
        {text && (
          <Text variant="caption" color={iconColor} textAlign="center" maxFontSizeMultiplier={MAX_SCALE}>
            {text}
          </Text>
        )}
      </Box>
    </Touchable>
  );
}
