import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props {
  color: ColorToken;
  children: string | undefined;
}

/** What is wrong with an input, on the campaign's colours. Its room is there before, so that nothing moves. */
export const ElementError = ({ color, children }: Props) => (
  <Text
    variant="bodySmall"
    color={color}
    textAlign="center"
    marginTop="space-8"
    style={{ minHeight: 20 }}
    accessibilityLiveRegion="polite"
  >
    {children}
  </Text>
);
