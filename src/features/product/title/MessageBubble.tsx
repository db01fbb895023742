import { type ReactNode, useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";

interface Props {
  children: ReactNode;
  /** Comes when it has faded. */
  onDismiss?: () => void;
}

// Milliseconds.
const BEFORE_SHOWING = 500;
const UNTIL_FADING = 4000;
const FADING = { duration: 300 };
const APPEARING = { damping: 15, stiffness: 120 };

/** A hint that goes by itself. Its tail points to what stands below its right end. */
export function MessageBubble({ children, onDismiss }: Props) {
  const opacity = useSharedValue(0);
  const [isGone, setIsGone] = useState(false);
  const { send } = useActions(() => ({
    dismiss() {
      setIsGone(true);
      onDismiss?.();
    },
  }));

  useEffect(() => opacity.set(withDelay(BEFORE_SHOWING, withSpring(1, APPEARING))), [opacity]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is to follow has changed, so its time begins anew.
  useEffect(() => {
    const fade = () =>
      opacity.set(
        withTiming(0, FADING, (isFinished) => {
          if (isFinished) scheduleOnRN(send.dismiss);
        }),
      );
    const timer = setTimeout(fade, UNTIL_FADING);
    return () => clearTimeout(timer);
  }, [opacity, send, onDismiss]);

  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (isGone) return null;
  return (
    <ReanimatedBox
      style={style}
      width={164}
      minHeight={44}
      justifyContent="center"
      marginBottom="space-4"
      paddingLeft="space-12"
      paddingRight="space-8"
      paddingVertical="space-4"
      borderRadius="radius-16"
      backgroundColor="bg-fill-brand"
      zIndex={1}
    >
      <Text variant="caption" color="text-inverse" textAlign="left">
        {children}
      </Text>
      <Box {...tail} bottom={-2} right={5} width={19} height={21} />
      <Box {...tail} bottom={-7} right={-2} width={8} height={8} />
    </ReanimatedBox>
  );
}

const tail = {
  position: "absolute",
  zIndex: -1,
  borderRadius: "radius-max",
  backgroundColor: "bg-fill-brand",
} as const;
