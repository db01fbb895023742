import { Text } from "../views/Text";

/** What is wrong with a text field's content. Screen readers say it when it comes and when it changes. */
export const TextFieldErrorFooter = ({ message }: { message: string }) => (
  <Text variant="caption" color="text-critical" marginTop="space-8" accessibilityLiveRegion="polite">
    {message}
  </Text>
);
