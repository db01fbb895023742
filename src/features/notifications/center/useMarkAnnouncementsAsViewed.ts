import { useApolloClient } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useActions } from "@/core/state/hooks";
import type { ContentNode } from "@/features/feed/types";

/** As the user leaves the page, its announcements aren't new any more. The server knows it by the reports of the rows. */
export function useMarkAnnouncementsAsViewed(items: readonly ContentNode<"AnnouncementCard">[]) {
  const { cache } = useApolloClient();
  const { send } = useActions(() => ({
    mark() {
      for (const { __typename, id } of items) {
        cache.modify({ id: cache.identify({ __typename, id }), fields: { viewed: () => true } });
      }
    },
  }));
  useFocusEffect(useCallback(() => () => send.mark(), [send]));
}
