import { useRef } from "react";
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import Animated from "react-native-reanimated";
import { usePressScale } from "@/core/theme/usePressScale";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { ButtonContent, type ButtonContentProps } from "./ButtonContent";
import { type ButtonLookProps, useButtonLook } from "./buttonLook";
import { buttonSizeVariants, touchMargin } from "./buttonSizes";
import type { Confirming } from "./ConfirmingButtonTitle";

type Accessibility = Pick<
  AccessibilityProps,
  "accessibilityLabel" | "accessibilityHint" | "accessibilityRole" | "accessibilityState"
>;

export interface ButtonProps extends ButtonLookProps, ButtonContentProps, Accessibility {
  onPress?: (event: GestureResponderEvent) => void;
  /** Shows a spinner and takes no press. The button keeps its size. */
  loading?: boolean;
  /** Gives way under the finger. Default true. */
  animateOnPress?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** @noUseSignals */
export function Button({
  onPress,
  animateOnPress = true,
  containerStyle,
  accessibilityRole = "button",
  accessibilityLabel,
  accessibilityHint,
  accessibilityState,
  testID,
  ...props
}: ButtonProps) {
  const { text, size = "m", loading = false, disabled = false, isCircular = false } = props;
  const hasOnlyIcon = isCircular && !text;
  const look = useButtonLook(props, hasOnlyIcon);
  const scale = usePressScale();
  const confirming = useRef<Confirming>(null);
  const takesPresses = !loading && !disabled;

  const press = (event: GestureResponderEvent) => {
    onPress?.(event);
    confirming.current?.confirm();
  };
  const margin = touchMargin(buttonSizeVariants[size].minHeight);

  return (
    <AnimatedPressable
      testID={testID}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel ?? text}
      accessibilityHint={accessibilityHint}
      {...ariaState({ disabled, busy: loading, ...accessibilityState })}
      disabled={disabled}
      onPress={takesPresses ? press : undefined}
      onPressIn={takesPresses && animateOnPress ? scale.pressIn : undefined}
      onPressOut={animateOnPress ? scale.pressOut : undefined}
      hitSlop={{
        top: margin,
        bottom: margin,
        left: hasOnlyIcon ? margin : 0,
        right: hasOnlyIcon ? margin : 0,
      }}
      style={[look.style, containerStyle, scale.style]}
    >
      <ButtonContent
        {...props}
        color={look.color}
        backgroundColor={disabled ? undefined : look.backgroundColor}
        confirming={confirming}
      />
    </AnimatedPressable>
  );
}

export default Button;
