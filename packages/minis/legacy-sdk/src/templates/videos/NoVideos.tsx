import { Box, Spinner, Text } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { TryAgain } from "../../basics/TryAgain";

interface Props {
  fetchMore?: () => unknown;
}

const TEXT = "There are no videos yet.";

/** A feed that was opened with nothing, as by a friend's link. The partner may still have something to show. */
export function NoVideos({ fetchMore }: Props) {
  const [isAsking, setAsking] = useState(true);
  const { send } = useActions(() => ({
    async ask() {
      setAsking(true);
      try {
        await fetchMore?.();
      } catch (error) {
        console.warn("The videos could not be fetched", error);
      }
      setAsking(false);
    },
  }));
  useEffect(() => void send.ask(), [send]);

  if (!isAsking && fetchMore) return <TryAgain text={TEXT} isOnDark onPress={send.ask} />;
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="gutter">
      {fetchMore ? (
        <Spinner dark />
      ) : (
        <Text variant="bodyLarge" color="foregrounds-contrasting" textAlign="center">
          {TEXT}
        </Text>
      )}
    </Box>
  );
}
