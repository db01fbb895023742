import { Box, Button, Text } from "@app/minis-sdk";

interface Props {
  /** One sentence: what didn't come. */
  text: string;
  /** The ground is black, as it is under films. */
  isOnDark?: boolean;
  onPress: () => void;
}

/** In place of a whole feed that didn't load. */
export const TryAgain = ({ text, isOnDark = false, onPress }: Props) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="s" padding="gutter">
    <Text variant="bodyLarge" color={isOnDark ? "foregrounds-contrasting" : undefined} textAlign="center">
      {text}
    </Text>
    <Button variant={isOnDark ? "tertiary" : "secondary"} text="Try again" onPress={onPress} />
  </Box>
);
