import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { clamp, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { Text } from "@/shared/components/text/Text";

interface DraggableOverlaidBoxProps {
  title: string;
  width: number;
  height: number;
  onClose: () => void;
  children?: ReactNode;
}

/** A small window over all screens that can be moved out of the way: for developer tools. */
export function DraggableOverlaidBox({ title, width, height, onClose, children }: DraggableOverlaidBoxProps) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const left = useSharedValue((window.width - width) / 2);
  const top = useSharedValue(insets.top);

  const drag = usePanGesture({
    onUpdate: ({ changeX, changeY }) => {
      left.set(clamp(left.get() + changeX, 0, Math.max(0, window.width - width)));
      top.set(clamp(top.get() + changeY, insets.top, Math.max(insets.top, window.height - height)));
    },
  });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: left.get() }, { translateY: top.get() }],
  }));

  return (
    <OverlayView isModal={false}>
      <ReanimatedElevatedBox
        shadow="l"
        width={width}
        height={height}
        borderRadius="radius-16"
        overflow="hidden"
        style={place}
      >
        <GestureDetector gesture={drag}>
          <Box
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            padding="space-12"
            backgroundColor="bg-fill-secondary"
          >
            <Text variant="captionBold">{title}</Text>
            <SheetCloseButton onClose={onClose} />
          </Box>
        </GestureDetector>
        <Box flex={1} padding="space-12">
          {children}
        </Box>
      </ReanimatedElevatedBox>
    </OverlayView>
  );
}
