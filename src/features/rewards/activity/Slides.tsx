import { type ReactNode, useRef, useState } from "react";
import type { ScrollViewInstance } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";

interface Slide {
  title: string;
  description: string;
  picture: ReactNode;
}

interface Props {
  slides: readonly Slide[];
  color?: ColorToken;
  buttonVariant?: ButtonProps["variant"];
  /** Of the last slide's button; the others' lead on. */
  lastLabel?: string;
  onDone: () => void;
}

/** A few words in turn, to be swiped or pressed through. */
export function Slides({
  slides,
  color = "text",
  buttonVariant,
  lastLabel = t("TovoCash.ActivityRefresh.Slides.Done"),
  onDone,
}: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const carouselScrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => carouselScrollOffset.set(contentOffset.x));
  useAnimatedReaction(
    () => (width ? Math.round(carouselScrollOffset.get() / width) : 0),
    (index, before) => {
      if (before !== null && index !== before) scheduleOnRN(setCurrent, index);
    },
  );
  const isLast = current >= slides.length - 1;
  const goOn = () => {
    if (isLast) return onDone();
    // At once, so that a second press counts from there.
    setCurrent(current + 1);
    scroller.current?.scrollTo({ x: (current + 1) * width, animated: true });
  };
  return (
    <Box gap="space-24" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {slides.map(({ title, description, picture }) => (
          <Box
            key={title}
            width={width || undefined}
            alignItems="center"
            gap="space-16"
            paddingHorizontal="space-36"
          >
            {picture}
            <Text variant="headerNormal" color={color} textAlign="center" accessibilityRole="header">
              {title}
            </Text>
            <Text variant="bodyLarge" color={color} textAlign="center">
              {description}
            </Text>
          </Box>
        ))}
      </Animated.ScrollView>
      <HStack justifyContent="center" gap="space-8">
        {slides.map(({ title }, index) => (
          <Dot key={title} index={index} width={width} offset={carouselScrollOffset} color={color} />
        ))}
      </HStack>
      <Box paddingHorizontal="screen-margin">
        <Button
          size="l"
          variant={buttonVariant}
          text={isLast ? lastLabel : t("TovoCash.ActivityRefresh.Slides.Next")}
          onPress={goOn}
        />
      </Box>
    </Box>
  );
}

interface DotProps {
  index: number;
  width: number;
  offset: SharedValue<number>;
  color: ColorToken;
}

function Dot({ index, width, offset, color }: DotProps) {
  const backgroundColor = useTheme().colors[color];
  const style = useAnimatedStyle(() => {
    const distance = Math.abs((width ? offset.get() / width : 0) - index);
    return { opacity: 1 - 0.7 * Math.min(1, distance) };
  });
  return (
    <ReanimatedBox width={8} height={8} borderRadius="radius-max" style={[{ backgroundColor }, style]} />
  );
}
