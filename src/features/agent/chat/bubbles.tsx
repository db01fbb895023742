import { type ReactNode, useEffect } from "react";
import {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { getMessageBubbleColor } from "./chatMessages";

interface Props {
  isMessageFromBot: boolean;
  /** They follow right below. */
  hasProducts?: boolean;
  children: ReactNode;
}

export const MessageBubbleWrapper = ({ isMessageFromBot, hasProducts = false, children }: Props) => (
  <Box
    maxWidth="80%"
    alignSelf={isMessageFromBot ? "flex-start" : "flex-end"}
    paddingHorizontal="space-16"
    paddingVertical="space-12"
    marginBottom={hasProducts ? "space-0" : isMessageFromBot ? "space-8" : "space-16"}
    borderRadius="radius-20"
    backgroundColor={getMessageBubbleColor({ isUser: !isMessageFromBot })}
  >
    {children}
  </Box>
);

const DOTS = [0, 1, 2];
/** Milliseconds that a dot leads for. */
const STEP = 300;

/** The assistant is writing. */
export function TypingBubble() {
  const turn = useSharedValue(0);
  useEffect(() => {
    const round = { duration: DOTS.length * STEP, easing: Easing.linear };
    turn.set(withRepeat(withTiming(DOTS.length, round), -1));
  }, [turn]);
  return (
    <MessageBubbleWrapper isMessageFromBot>
      <HStack
        accessible
        accessibilityLiveRegion="polite"
        accessibilityLabel={t("TovoAssistant.Typing")}
        alignItems="center"
        gap="space-4"
        height={20}
      >
        {DOTS.map((dot) => (
          <Dot key={dot} place={dot} turn={turn} />
        ))}
      </HStack>
    </MessageBubbleWrapper>
  );
}

function Dot({ place, turn }: { place: number; turn: SharedValue<number> }) {
  const style = useAnimatedStyle(() => {
    const since = (turn.get() - place + DOTS.length) % DOTS.length;
    // A third of its step to come forward, and the same to go back.
    const lead = interpolate(since, [0, 1 / 3, 1, 4 / 3], [0, 1, 1, 0], "clamp");
    return { opacity: 0.3 + 0.7 * lead, transform: [{ scale: 1 + 0.2 * lead }] };
  });
  return (
    <ReanimatedBox
      width={8}
      height={8}
      borderRadius="radius-max"
      backgroundColor="text-placeholder"
      style={style}
    />
  );
}
