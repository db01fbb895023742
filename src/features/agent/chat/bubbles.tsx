import { type ReactNode, useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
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
const STEP = 300;

/** The assistant is writing. */
export function TypingBubble() {
  const [active, setActive] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setActive((last) => (last + 1) % DOTS.length), STEP);
    return () => clearInterval(timer);
  }, []);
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
          <Dot key={dot} isActive={dot === active} />
        ))}
      </HStack>
    </MessageBubbleWrapper>
  );
}

function Dot({ isActive }: { isActive: boolean }) {
  const activity = useSharedValue(0);
  useEffect(() => activity.set(withTiming(isActive ? 1 : 0, { duration: 100 })), [isActive, activity]);
  const style = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.7 * activity.get(),
    transform: [{ scale: 1 + 0.2 * activity.get() }],
  }));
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
