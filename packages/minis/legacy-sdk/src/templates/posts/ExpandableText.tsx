import { Box, PressableAnimated, ReanimatedBox, Text } from "@app/minis-sdk";
import { useState } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

interface Props {
  text: string;
  /** Of what shows the rest. Default "more". */
  label?: string;
}

const MAX_LENGTH = 200;
const CUT_LENGTH = Math.floor((MAX_LENGTH - 3) / 2);
const growing = { easing: Easing.out(Easing.exp) };

/** Half of a surrogate pair would be drawn as a box, so an emoji at the cut is left out as a whole. */
const cut = (text: string) =>
  text
    .slice(0, CUT_LENGTH)
    .replace(/[\uD800-\uDBFF]$/, "")
    .trim();

/** A caption that is cut short while it is long. A press shows the rest for good. */
export function ExpandableText({ text, label = "more" }: Props) {
  const [isExpanded, setExpanded] = useState(text.length <= MAX_LENGTH);
  const [collapsedHeight, setCollapsedHeight] = useState(0);
  const [fullHeight, setFullHeight] = useState(0);
  const maxHeight = useSharedValue<number | undefined>(undefined);
  const style = useAnimatedStyle(() => ({ maxHeight: maxHeight.get() }));

  const expand = () => {
    setExpanded(true);
    if (!collapsedHeight || !fullHeight) return;
    maxHeight.set(collapsedHeight);
    maxHeight.set(withTiming(fullHeight + 16, growing));
  };

  return (
    <ReanimatedBox
      overflow="hidden"
      style={style}
      onLayout={({ nativeEvent }) => {
        if (!collapsedHeight) setCollapsedHeight(nativeEvent.layout.height);
      }}
    >
      <PressableAnimated
        accessibilityRole={isExpanded ? undefined : "button"}
        bounceOnPress={false}
        disabled={isExpanded}
        onPress={expand}
      >
        <Text testID="expandable-text" variant="bodySmall" marginBottom="xxs">
          {isExpanded ? (
            text
          ) : (
            <>
              {cut(text)}...{" "}
              <Text variant="bodyTitleSmall" color="foregrounds-subdued">
                {label}
              </Text>
            </>
          )}
        </Text>
      </PressableAnimated>
      {!isExpanded && !fullHeight && (
        <Box
          position="absolute"
          top={0}
          left={0}
          right={0}
          opacity={0}
          pointerEvents="none"
          aria-hidden
          onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
        >
          <Text variant="bodySmall" marginBottom="xxs">
            {text}
          </Text>
        </Box>
      )}
    </ReanimatedBox>
  );
}
