import { Box, Button, type ColorToken, Text } from "@app/minis-sdk";

interface Props {
  /** One sentence: what didn't come. */
  text: string;
  /** Of the sentence, where it doesn't stand on the usual ground. */
  color?: ColorToken;
  onPress: () => void;
}

/** In place of a whole feed that didn't load. */
export const TryAgain = ({ text, color, onPress }: Props) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="s" padding="gutter">
    <Text variant="bodyLarge" color={color} textAlign="center">
      {text}
    </Text>
    <Button variant="secondary" text="Try again" onPress={onPress} />
  </Box>
);
