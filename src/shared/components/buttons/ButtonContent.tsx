import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { VectorAnimation } from "@/shared/components/small-views/VectorAnimation";
import type { VectorSource } from "@/shared/components/small-views/vectorSource";
import { ButtonTitle, type ButtonTitleProps } from "./ButtonTitle";
import type { ButtonSize } from "./buttonSizes";
import {
  type ButtonConfirmationOptions,
  type Confirming,
  ConfirmingButtonTitle,
} from "./ConfirmingButtonTitle";
import { TovoSpinner } from "./Spinner";

export interface ButtonContentProps extends Omit<ButtonTitleProps, "color"> {
  /** Of the text alone, when it differs from the button's. */
  titleSize?: ButtonSize;
  /** Takes the place of the text and of what stands beside it. */
  titleComponent?: ReactNode;
  /** An animation that plays once in place of the text. */
  titleLottieSource?: VectorSource;
  titleLottieStyle?: StyleProp<ViewStyle>;
  /** After each press the title says for a moment that it is done. */
  onPressThenConfirm?: ButtonConfirmationOptions;
}

interface Props extends ButtonContentProps {
  color: string;
  /** Not given while disabled: nothing is confirmed then. */
  backgroundColor?: string;
  confirming: Ref<Confirming>;
}

const SPINNER_SIZE = 18;

/** @noUseSignals */
export function ButtonContent(props: Props) {
  const { loading, rightLoadingIndicator, right, color } = props;
  if (!loading || (rightLoadingIndicator && right)) return <Title {...props} />;
  if (rightLoadingIndicator) {
    return (
      <Box maxWidth="100%">
        <Title {...props} />
        {/* Stands in the button's padding, so that the title stays where it is. */}
        <Box position="absolute" left="100%" top={0} bottom={0} marginLeft="space-8" justifyContent="center">
          <TovoSpinner size="s" color={color} />
        </Box>
      </Box>
    );
  }
  return (
    <>
      <Box testID="buttonInvisibleText" opacity={0} minWidth={SPINNER_SIZE} minHeight={SPINNER_SIZE}>
        <Title {...props} />
      </Box>
      <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
        <TovoSpinner sizeInPixels={SPINNER_SIZE} color={color} />
      </Box>
    </>
  );
}

/** @noUseSignals */
function Title(props: Props) {
  const { titleComponent, titleLottieSource, titleLottieStyle, onPressThenConfirm, titleSize, ...title } =
    props;
  const { backgroundColor, confirming, size = "m", color } = props;

  if (titleComponent) {
    return (
      <Box flexGrow={1} alignSelf="stretch" justifyContent="center">
        {titleComponent}
      </Box>
    );
  }
  if (titleLottieSource) {
    return (
      <VectorAnimation
        source={titleLottieSource}
        color={color}
        onFinish={onPressThenConfirm?.onConfirmed}
        style={[{ width: "100%", flexGrow: 1 }, titleLottieStyle]}
      />
    );
  }
  if (onPressThenConfirm && backgroundColor) {
    return (
      <ConfirmingButtonTitle
        ref={confirming}
        title={{ ...title, size: titleSize ?? size }}
        confirmation={onPressThenConfirm}
        backgroundColor={backgroundColor}
        buttonSize={size}
      />
    );
  }
  return <ButtonTitle {...title} size={titleSize ?? size} />;
}
