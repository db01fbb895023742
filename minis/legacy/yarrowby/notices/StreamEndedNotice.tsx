/*
 * Fills its parent with a farewell once the show is over, naming the store and the broadcast where
 * they are known.
 */
import { Box, Text } from "@app/minis-legacy-sdk";
import { useCommerceContext } from "../commerce/CommerceProvider";
import { useChannelContext } from "../state/ChannelProvider";

export function StreamEndedNotice() {
  // The store may not have loaded, and then its line is left out.
  const { reze } = useCommerceContext().commerceState;
  // An empty title counts as missing too, which gives "The stream has ended".
  const { broadcastTitle } = useChannelContext().channelState;
  return (
    <Box
      width="100%"
      height="100%"
      alignItems="center"
      gap="s"
      padding="l"
      backgroundColor="foregrounds-contrasting-inverted"
    >
      {reze?.name && (
        <Text color="foregrounds-contrasting" textAlign="center">
          {reze.name}
        </Text>
      )}
      <Text variant="sectionTitle" color="foregrounds-contrasting" textAlign="center">
        {`${broadcastTitle || "The stream"} has ended`}
      </Text>
      <Text color="foregrounds-contrasting" textAlign="center">
        Thank you for watching!
      </Text>
    </Box>
  );
}
