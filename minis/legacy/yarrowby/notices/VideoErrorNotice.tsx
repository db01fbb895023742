/*
 * Tells that the film failed and offers another try; the retry itself is left to the caller.
 */
import { Box, Button, Text } from "@app/minis-legacy-sdk";

interface Props {
  /**
   * Shown below the general advice. When it is missing or empty, its line is left out.
   */
  message?: string;
  onTryAgain: () => void;
}

/** In place of the film alone. */
export const VideoErrorNotice = ({ message, onTryAgain }: Props) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="xs" padding="gutter">
    <Text variant="sectionTitle" color="foregrounds-contrasting" textAlign="center">
      Something went wrong
    </Text>
    <Text color="foregrounds-contrasting" textAlign="center">
      To see video, try closing the page & retrying.
    </Text>
    {message && (
      <Text color="foregrounds-contrasting" textAlign="center">
        {message}
      </Text>
    )}
    <Box paddingTop="xs">
      <Button variant="primary-subdued" text="Try again" onPress={onTryAgain} />
    </Box>
  </Box>
);
