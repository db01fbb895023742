import type { ReactNode } from "react";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { SpacingToken } from "@/shared/components/theme/theme";
import { type ButtonSize, buttonSizeVariants } from "./buttonSizes";
import { TovoSpinner } from "./Spinner";

const justifications = {
  centered: { justifyContent: "center" },
  "edge-to-edge": { width: "100%", justifyContent: "space-between" },
  start: { width: "100%", justifyContent: "flex-start" },
} as const;

type JustificationStyle = keyof typeof justifications;

export interface ButtonTitleProps {
  text?: string;
  /** Left of the text. */
  icon?: ReactNode;
  right?: ReactNode;
  /** Between the text and what stands beside it. */
  iconMargin?: SpacingToken;
  size?: ButtonSize;
  color?: string;
  singleLine?: boolean;
  loading?: boolean;
  /** While loading, a spinner takes the place of `right`. */
  rightLoadingIndicator?: boolean;
  justificationStyle?: JustificationStyle;
}

/** @noUseSignals */
export function ButtonTitle({
  text,
  icon,
  right,
  size = "m",
  iconMargin = buttonSizeVariants[size].iconMarginRight,
  color,
  singleLine,
  loading,
  rightLoadingIndicator,
  justificationStyle = "centered",
}: ButtonTitleProps) {
  return (
    <HStack alignItems="center" gap={iconMargin} maxWidth="100%" {...justifications[justificationStyle]}>
      {icon}
      {text ? (
        <Text
          testID="text"
          variant={buttonSizeVariants[size].textVariant}
          textAlign={justificationStyle === "centered" ? "center" : undefined}
          flexShrink={1}
          // A browser would let a long word stand out on both sides, where phones break it.
          minWidth={0}
          numberOfLines={singleLine ? 1 : undefined}
          style={color ? { color } : undefined}
        >
          {text}
        </Text>
      ) : null}
      {right && loading && rightLoadingIndicator ? <TovoSpinner size="s" color={color} /> : right}
    </HStack>
  );
}
