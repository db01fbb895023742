import { Fragment, type ReactNode } from "react";
import { filterDefined } from "@/core/lib/defined";
import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { DEFAULT_CARD_BORDER_RADIUS } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, RadiusToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Action {
  text: string;
  onPress: () => void;
  color?: ColorToken;
  /** After the text. */
  comp?: ReactNode;
}

interface Props {
  actions: readonly (Action | undefined)[];
  size?: "s" | "m";
  /** The card's. */
  borderRadius?: RadiusToken;
  onPressTestId?: string;
}

/** What can be done with a card, along its lower edge. */
export function CardBottomActionStrip({
  actions,
  size = "m",
  borderRadius = DEFAULT_CARD_BORDER_RADIUS,
  onPressTestId,
}: Props) {
  const { flexDirection, dividerMode, maxLines } = useTextScaleSettings();
  const shown = filterDefined(actions);
  if (!shown.length) return null;
  return (
    <Box>
      <Divider variant="list_divider" />
      <Box flexDirection={flexDirection}>
        {shown.map(({ text, onPress, color = "text", comp }, index) => (
          <Fragment key={text}>
            {index > 0 && <Divider variant="list_divider" {...dividerMode} />}
            <Box
              flexGrow={1}
              flexBasis={flexDirection === "row" ? 0 : "auto"}
              overflow="hidden"
              borderBottomLeftRadius={index === 0 ? borderRadius : undefined}
              borderBottomRightRadius={index === shown.length - 1 ? borderRadius : undefined}
            >
              <Touchable accessibilityRole="button" onPress={onPress}>
                <Box flexDirection="row" alignItems="center" justifyContent="center" padding="space-16">
                  <Text
                    variant={size === "s" ? "caption" : "bodyTitleLarge"}
                    color={color}
                    numberOfLines={maxLines(1)}
                    testID={onPressTestId}
                  >
                    {text}
                  </Text>
                  {comp}
                </Box>
              </Touchable>
            </Box>
          </Fragment>
        ))}
      </Box>
    </Box>
  );
}
