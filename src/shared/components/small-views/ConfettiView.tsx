import { useEffect, useState } from "react";
import { type LayoutRectangle, StyleSheet, View, type ViewProps } from "react-native";
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions, useConst } from "@/core/state/hooks";
import { falling, type Piece, thrown } from "./confettiPieces";

interface Props extends Omit<ViewProps, "onLayout"> {
  loop?: boolean;
  /** Called when the last piece has gone, unless it loops. */
  onComplete?: () => void;
}

const START_AFTER = 300;
const FALL = { duration: 3200, easing: Easing.linear };

/** Confetti that falls once through the view given by `style`. Touches pass through. */
export function ConfettiView({ loop = false, onComplete, style, ...props }: Props) {
  const pieces = useConst(Math.random() < 0.5 ? thrown : falling);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const time = useSharedValue(0);
  const { send } = useActions(() => ({ complete: () => onComplete?.() }));

  useEffect(() => {
    const { complete } = send;
    const fall = withTiming(1, FALL, (isFinished) => {
      if (isFinished && !loop) scheduleOnRN(complete);
    });
    time.set(withDelay(START_AFTER, loop ? withRepeat(fall, -1) : fall));
  }, [time, loop, send]);

  return (
    <View
      {...props}
      pointerEvents="none"
      style={[{ overflow: "hidden" }, style]}
      onLayout={({ nativeEvent }) => setSize(sizeOf(nativeEvent.layout))}
    >
      {size && pieces.map((piece) => <FlyingPiece key={piece.id} {...piece} {...size} time={time} />)}
    </View>
  );
}

const sizeOf = ({ width, height }: LayoutRectangle) => ({ width, height });

interface FlyingPieceProps extends Piece {
  width: number;
  height: number;
  time: SharedValue<number>;
}

function FlyingPiece({ width, height, time, color, length, ...piece }: FlyingPieceProps) {
  const { x, y, speedX, speedY, gravity, sway, turning } = piece;
  const flight = useAnimatedStyle(() => {
    const now = time.get();
    return {
      opacity: now === 0 ? 0 : Math.min(1, 5 * (1 - now)),
      transform: [
        { translateX: width * (x + speedX * now + sway * Math.sin(12 * now + x * 20)) },
        { translateY: height * (y + speedY * now + gravity * now * now) },
        { rotateZ: `${turning * now}deg` },
        { rotateX: `${2 * turning * now}deg` },
      ],
    };
  });
  return <Animated.View style={[styles.piece, { backgroundColor: color, height: length }, flight]} />;
}

const styles = StyleSheet.create({ piece: { position: "absolute", width: 8, borderRadius: 2 } });
