import type { ReactElement, ReactNode } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";
import type { AnimatedStyle } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

export interface HeaderContentsProps {
  /** An element is drawn as it is. */
  title?: string | ReactElement;
  /** Where a title that is too long is cut. Default: at its end. */
  ellipsizeMode?: "head";
  subtitle?: string;
  left?: ReactNode;
  right?: ReactNode;
  titleAnimatedStyles?: StyleProp<AnimatedStyle<ViewStyle>>;
  pointerEvents?: ViewProps["pointerEvents"];
  /** Of the title. */
  color?: ColorToken;
}

/** A header's row with the title in its middle, whatever stands beside it. */
export function CenteredHeaderContents({
  title,
  ellipsizeMode,
  subtitle,
  left,
  right,
  titleAnimatedStyles,
  pointerEvents,
  color,
}: HeaderContentsProps) {
  return (
    <Box flexDirection="row" alignItems="center" pointerEvents={pointerEvents}>
      <Box height={HEADER_HEIGHT} flexGrow={1} flexShrink={1} pointerEvents={pointerEvents}>
        <ReanimatedBox
          pointerEvents={typeof title === "string" ? "none" : "box-none"}
          style={titleAnimatedStyles}
        >
          <Box
            height={HEADER_HEIGHT}
            alignItems="center"
            justifyContent="center"
            paddingHorizontal={left || right ? "space-24" : undefined}
            pointerEvents="box-none"
          >
            <Box width="55%" flexShrink={1} alignItems="center" pointerEvents="box-none">
              {typeof title !== "string" ? (
                title
              ) : (
                <Text
                  variant="subtitle"
                  color={color}
                  textAlign="center"
                  numberOfLines={1}
                  ellipsizeMode={ellipsizeMode}
                  maxFontSizeMultiplier={1.5}
                  // Some pages have their title elsewhere, or later.
                  accessibilityRole={title ? "header" : undefined}
                >
                  {title}
                </Text>
              )}
              {!!subtitle && (
                <Text
                  variant="caption"
                  color="text-tertiary"
                  textAlign="center"
                  numberOfLines={1}
                  style={{ marginTop: -1 }}
                >
                  {subtitle}
                </Text>
              )}
            </Box>
          </Box>
        </ReanimatedBox>
      </Box>
      <Box position="absolute" bottom={0} left={0} pointerEvents={pointerEvents}>
        {left}
      </Box>
      <Box position="absolute" bottom={0} right={0} pointerEvents={pointerEvents}>
        {right}
      </Box>
    </Box>
  );
}

interface LeftAlignedProps extends HeaderContentsProps {
  /** Leaves the room of a back button that is drawn by somebody else. */
  backButtonMargin?: boolean;
}

/** A header's row with the title after the buttons at its start. */
export function LeftAlignedHeaderContents({
  title,
  ellipsizeMode,
  subtitle,
  left,
  right,
  titleAnimatedStyles,
  pointerEvents,
  color,
  backButtonMargin = false,
}: LeftAlignedProps) {
  return (
    <Box flexDirection="row" alignItems="center" pointerEvents={pointerEvents}>
      {left}
      <Box
        height={HEADER_HEIGHT}
        flexGrow={1}
        flexShrink={1}
        pointerEvents={pointerEvents}
        style={backButtonMargin && { marginLeft: 54 }}
      >
        {!!(title || subtitle) && (
          <ReanimatedBox style={titleAnimatedStyles}>
            <Box
              height={HEADER_HEIGHT}
              alignItems="flex-start"
              justifyContent="center"
              paddingRight={right ? "space-0" : "space-16"}
              // With nothing before it, the title stands in line with the screen's content.
              style={{ paddingLeft: left || backButtonMargin ? 13 : 16 }}
            >
              {/* In a browser a long title would otherwise go on below the buttons. */}
              <Box paddingRight="space-8" paddingLeft="space-4" maxWidth="100%">
                {typeof title !== "string" ? (
                  title
                ) : (
                  <Text
                    variant="subtitle"
                    color={color}
                    numberOfLines={1}
                    ellipsizeMode={ellipsizeMode}
                    maxFontSizeMultiplier={1.5}
                  >
                    {title}
                  </Text>
                )}
                {!!subtitle && (
                  <Text variant="caption" color="text-tertiary" textAlign="left" numberOfLines={1}>
                    {subtitle}
                  </Text>
                )}
              </Box>
            </Box>
          </ReanimatedBox>
        )}
      </Box>
      {right}
    </Box>
  );
}
