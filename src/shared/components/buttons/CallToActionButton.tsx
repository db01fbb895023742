import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "./Button";

interface Props
  extends Omit<BoxProps, "children" | "testID" | "accessibilityHint">,
    Pick<ButtonProps, "size" | "variant" | "testID" | "accessibilityHint"> {
  /** Without one nothing is drawn. */
  action?: { text: string; onPress: () => void } | null;
  /** For places that stand within margins already. */
  hideGutters?: boolean;
}

/** Where a section leads to, as a button under its contents. */
export function CallToActionButton({
  action,
  testID,
  accessibilityHint,
  size = "m",
  variant = "tertiary",
  hideGutters = false,
  ...box
}: Props) {
  if (!action) return null;
  return (
    <Box marginTop="space-8" marginHorizontal={hideGutters ? undefined : "screen-margin"} {...box}>
      <Button
        testID={testID}
        size={size}
        variant={variant}
        text={action.text}
        accessibilityHint={accessibilityHint}
        onPress={() => action.onPress()}
      />
    </Box>
  );
}
