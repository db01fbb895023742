/*
 * Puts a back and a share button above a store's profile. A press on share reports the event and
 * then hands the address to the share call, and a failure on the way ends in a warning and a
 * toast.
 */
import { Box, IconButton, share, useTovoActions } from "@app/minis-legacy-sdk";
import { EVENTS, useAnalytics } from "../events/useAnalytics";

interface Props {
  name: string;
  shareUrl?: string | null;
  rezeId: string;
  onBackPress: () => void;
}

export function RezeProfileHeader({ name, shareUrl, rezeId, onBackPress }: Props) {
  const { showErrorToast } = useTovoActions();
  const send = useAnalytics();

  async function shareStore() {
    try {
      // Thrown for the catch below, so a store without an address shows the same toast as a failed
      // share, and no event is sent.
      if (!shareUrl) throw new Error("The store has no address to share");
      send({ eventName: EVENTS.SHARE_STORE, rezeId });
      await share({ url: shareUrl, title: name });
    } catch (error) {
      console.warn("The store could not be shared", error);
      void showErrorToast({ message: "There was an error sharing the reze. Please try again later." });
    }
  }

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      marginTop="xs"
      marginHorizontal="-xs"
    >
      <IconButton name="back" accessibilityLabel="Back" onPress={onBackPress} />
      <IconButton name="share" size="s" accessibilityLabel="Share" onPress={shareStore} />
    </Box>
  );
}
