import type { ApolloCache } from "@apollo/client";

/** Lets all screens know at once what has become of notices, before the server is asked again. */
export function markInCache(
  cache: ApolloCache,
  notificationIds: readonly string[],
  marks: { readAt?: string | null; interactedWithAt?: string | null },
) {
  const fields = Object.fromEntries(Object.entries(marks).map(([name, value]) => [name, () => value]));
  for (const id of notificationIds) {
    cache.modify({ id: cache.identify({ __typename: "NotificationItem", id }), fields });
  }
}
