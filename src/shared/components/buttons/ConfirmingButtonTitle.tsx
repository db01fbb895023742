import { colord } from "colord";
import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { StyleSheet } from "react-native";
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { announce } from "@/shared/components/accessibility/announce";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { ButtonTitle, type ButtonTitleProps } from "./ButtonTitle";
import { type ButtonSize, buttonSizeVariants } from "./buttonSizes";

export interface ButtonConfirmationOptions {
  /** What the title says once it is done, such as "Added". */
  text: string;
  icon?: ReactNode;
  /** Called when the confirmation can be read. */
  onConfirmed?: () => void;
}

/** Lets the title slide away for its confirmation, which stays for a moment. */
export interface Confirming {
  confirm: () => void;
}

interface Props {
  ref: Ref<Confirming>;
  title: ButtonTitleProps;
  confirmation: ButtonConfirmationOptions;
  backgroundColor: string;
  buttonSize: ButtonSize;
}

const SLIDE = { duration: 260 };
const SHOWN_FOR = 1400;

export function ConfirmingButtonTitle({ ref, title, confirmation, backgroundColor, buttonSize }: Props) {
  const { minHeight, gradientHeight } = buttonSizeVariants[buttonSize];
  const distance = useAccessibleSize(minHeight);
  const timer = useSharedValue(0);
  const { send } = useActions(() => ({ arrived: () => confirmation.onConfirmed?.() }));

  useImperativeHandle(ref, () => ({
    confirm() {
      announce(confirmation.text);
      const { arrived } = send;
      timer.set(
        withSequence(
          withTiming(1, { ...SLIDE, easing: INCOMING_EASING }, (isFinished) => {
            if (isFinished) scheduleOnRN(arrived);
          }),
          withDelay(SHOWN_FOR, withTiming(0, { ...SLIDE, easing: STANDARD_EASING })),
        ),
      );
    },
  }));

  const titleStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -timer.get() * distance }] }));
  const confirmationStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - timer.get()) * distance }],
  }));
  const { text, icon } = confirmation;
  const confirmationTitle = <ButtonTitle {...title} text={text} icon={icon} right={undefined} singleLine />;

  return (
    // Reaches over the button's padding: the titles come and go at its edges.
    <Box
      overflow="hidden"
      maxWidth="100%"
      style={{ marginVertical: -gradientHeight, paddingVertical: gradientHeight }}
    >
      <ReanimatedBox style={titleStyle}>
        <ButtonTitle {...title} />
      </ReanimatedBox>
      {/* Without height, this keeps the button wide enough for the confirmation from the start. */}
      <Box height={0} overflow="hidden">
        {confirmationTitle}
      </Box>
      <ReanimatedBox style={[StyleSheet.absoluteFill, confirmationStyle]} justifyContent="center">
        {confirmationTitle}
      </ReanimatedBox>
      <Edge at="top" color={backgroundColor} height={gradientHeight} />
      <Edge at="bottom" color={backgroundColor} height={gradientHeight} />
    </Box>
  );
}

/** Lets the titles fade as they pass the button's edge. */
function Edge({ at, color, height }: { at: "top" | "bottom"; color: string; height: number }) {
  const clear = colord(color).alpha(0).toRgbString();
  return (
    <LinearGradient
      colors={at === "top" ? [color, clear] : [clear, color]}
      style={{ position: "absolute", left: 0, right: 0, [at]: 0, height }}
    />
  );
}
