import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { STANDARD_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { ButtonTitle } from "@/shared/components/buttons/ButtonTitle";
import { useButtonLook } from "@/shared/components/buttons/buttonLook";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";

interface Props extends Omit<ButtonProps, "text" | "icon" | "titleComponent"> {
  firstText: string;
  firstTextIcon?: ReactNode;
  /** Takes the first one's place with `showSecondText`. */
  secondText?: string;
  secondTextIcon?: ReactNode;
  showSecondText?: boolean;
  /** Stands beside the spinner while loading. */
  loadingText?: string;
  /** The one text follows on the other, whatever is loading. */
  skipLoadingAnimation?: boolean;
  /** Milliseconds. */
  animationDuration?: number;
}

/** Points that a text comes and goes by. */
const DISTANCE = 30;

/** A button whose texts pass through it: what it does, that it is doing so, and that it is done. */
export function AnimatedTextButton({
  firstText,
  firstTextIcon,
  secondText,
  secondTextIcon,
  showSecondText = false,
  loading = false,
  loadingText,
  skipLoadingAnimation = false,
  animationDuration = 320,
  size = "l",
  onPress,
  ...button
}: Props) {
  const { color } = useButtonLook({ ...button, size }, false);
  const isLoading = loading && !showSecondText && !skipLoadingAnimation;
  const isFirst = !showSecondText && !isLoading;
  const first = useValue(isFirst ? 1 : 0, animationDuration);
  const second = useValue(showSecondText ? 1 : 0, animationDuration);
  // It leaves downwards, and waits above for the next time.
  const spinning = useValue(
    isLoading ? 1 : showSecondText && !skipLoadingAnimation ? 2 : 0,
    animationDuration,
  );
  const shown = isFirst ? firstText : isLoading ? loadingText : secondText;

  return (
    <Button
      accessibilityLabel={shown ?? firstText}
      accessibilityState={{ busy: loading }}
      {...button}
      size={size}
      onPress={loading ? undefined : onPress}
      titleComponent={
        <>
          <Layer value={first} from={DISTANCE}>
            <ButtonTitle size={size} color={color} text={firstText} icon={firstTextIcon} />
          </Layer>
          <Layer value={spinning} from={-DISTANCE} isCovering>
            <ButtonTitle
              size={size}
              color={color}
              text={loadingText}
              icon={isLoading && <TovoSpinner size="s" color={color} />}
            />
          </Layer>
          <Layer value={second} from={-DISTANCE} isCovering>
            <ButtonTitle size={size} color={color} text={secondText} icon={secondTextIcon} />
          </Layer>
        </>
      }
    />
  );
}

function useValue(target: number, duration: number) {
  const value = useSharedValue(target);
  useEffect(
    () => value.set(withTiming(target, { duration, easing: STANDARD_EASING })),
    [value, target, duration],
  );
  return value;
}

interface LayerProps {
  /** 0 before its time, 1 in its place, 2 past it. */
  value: SharedValue<number>;
  /** Where it comes from. */
  from: number;
  /** Another one gives the button its size. */
  isCovering?: boolean;
  children: ReactNode;
}

function Layer({ value, from, isCovering = false, children }: LayerProps) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(value.get(), [0, 1, 2], [0, 1, 0]),
    transform: [{ translateY: interpolate(value.get(), [0, 1, 2], [from, 0, -from]) }],
  }));
  return (
    <ReanimatedBox
      alignItems="center"
      justifyContent="center"
      pointerEvents="none"
      style={[isCovering && StyleSheet.absoluteFill, style]}
    >
      {children}
    </ReanimatedBox>
  );
}
