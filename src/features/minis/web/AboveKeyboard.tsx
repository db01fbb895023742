import { type ReactNode, useState } from "react";
import { Platform } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useEventBusConsumer } from "@/core/eventBus";
import { useKeyboardOffset } from "@/shared/components/keyboard/useKeyboardOffset";
import { MINIS_FRAME_FOOTER_CONTENT_HEIGHT } from "../frame/constants";

/** Points that an input takes below the position that its page tells. */
const INPUT_HEIGHT = 72;

interface Covered {
  inputYPosition: number;
  pageHeight: number;
  /** Of the page, by the keyboard. */
  coveredHeight: number;
}

/** How far the page has to move for its input to stand above the keyboard: never so far that a gap would show. */
export function shiftAboveKeyboard({ inputYPosition, pageHeight, coveredHeight }: Covered) {
  "worklet";
  const hidden = inputYPosition + INPUT_HEIGHT - (pageHeight - coveredHeight);
  return -Math.max(0, Math.min(hidden, coveredHeight));
}

/** Around a mini's page, which says where the user writes. Android's pages don't make room by themselves, others do. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) =>
  Platform.OS === "android" ? <MovingPage>{children}</MovingPage> : children;

function MovingPage({ children }: { children: ReactNode }) {
  const [inputYPosition, setInputYPosition] = useState<number>();
  const [pageHeight, setPageHeight] = useState(0);
  const below = useSafeAreaInsets().bottom + MINIS_FRAME_FOOTER_CONTENT_HEIGHT;
  const keyboardOffset = useKeyboardOffset();
  useEventBusConsumer({
    eventId: "web_input_focused",
    observer: (input) => setInputYPosition(input.inputYPosition),
  });
  useEventBusConsumer({ eventId: "web_input_blurred", observer: () => setInputYPosition(undefined) });

  const style = useAnimatedStyle(() => {
    const coveredHeight = Math.max(0, -keyboardOffset.get() - below);
    const translateY =
      inputYPosition === undefined ? 0 : shiftAboveKeyboard({ inputYPosition, pageHeight, coveredHeight });
    return { transform: [{ translateY }] };
  }, [inputYPosition, pageHeight, below]);
  return (
    <Animated.View
      style={[{ flex: 1 }, style]}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}
