import { Box, Button, Text } from "@app/minis-sdk";

interface Props {
  /** One sentence: what didn't come. */
  text: string;
  onPress: () => void;
}

/** In place of a whole feed that didn't load. */
export const TryAgain = ({ text, onPress }: Props) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="s" padding="gutter">
    <Text variant="bodyLarge" textAlign="center">
      {text}
    </Text>
    <Button variant="secondary" text="Try again" onPress={onPress} />
  </Box>
);
