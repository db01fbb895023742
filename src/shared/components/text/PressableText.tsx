import { Text, type TextProps } from "./Text";

/** Text that takes presses: inline links, values to copy. */
export function PressableText(props: TextProps) {
  return <Text variant="bodyLarge" color="text" accessibilityRole="link" {...props} />;
}
