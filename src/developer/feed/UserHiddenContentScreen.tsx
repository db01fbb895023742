/*
 * Lists hidden cards page by page, each with a button that asks the server to unhide it. A press
 * goes through the dev server actions, which announce every finished attempt on the event bus; the
 * observer here answers by queueing a renewal of the loaded pages. The button stays busy until
 * both the request and that renewal are over.
 */
import { useRef, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Button } from "@/shared/components/buttons/Button";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { ListRow } from "@/shared/components/lists/ListRow";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { EmptyState } from "./EmptyState";
import { type HiddenNode, toHiddenItem } from "./hiddenItem";
import { useFeedDevServerActions } from "./useFeedDevServerActions";
import { useUserHiddenContentQuery } from "./useUserHiddenContentQuery";

/**
 * One of three shapes, each with a single list of one id, such as `{ rezeIds: ["Anvil"] }`.
 */
type HiddenIds = NonNullable<ReturnType<typeof toHiddenItem>>["ids"];

/** All that the user has hidden from recommendations, to be taken back. */
export function UserHiddenContentScreen() {
  const { items, header, loading, refetching, hasNextPage, error, interactive, queryActions } =
    useUserHiddenContentQuery();
  const measured = useReactivePerformanceMeasurePropsSignal({ interactive, error });
  const { handleUnhideUserHiddenContent } = useFeedDevServerActions();
  // The catch turns a failed refetch into a message; as a plain callback, this has no caller to
  // pass the rejection to.
  const refetch = () => void queryActions.refetch().catch(showQueryError);
  // One after the other: an answer from before the last action would bring back what that has unhidden.
  const renewed = useRef(Promise.resolve());
  useEventBusConsumer({
    eventId: "feed_dev_server_action",
    observer: () => {
      // The catch also leaves the chain resolved, so a failed renewal doesn't hold up the next
      // one.
      renewed.current = renewed.current.then(queryActions.renew).catch(showQueryError);
    },
  });
  /** Ends when the list shows it. */
  const unhide = async (ids: HiddenIds) => {
    await handleUnhideUserHiddenContent(ids);
    // Read only after the action has ended: its event must have replaced the promise by then. Read
    // any earlier, this would wait for an older renewal.
    await renewed.current;
  };
  // While there is an error, `hasNextPage` is passed as false so that reaching the end asks for
  // nothing more, and an empty list offers a retry instead of claiming that nothing is hidden.
  return (
    <PagedListScreen
      screenName={PageType.FeedSection}
      performanceMeasurePropsSignal={measured}
      headerOptions={{ title: header.value?.title ?? "Hidden content" }}
      data={items.value?.nodes ?? []}
      keyExtractor={(_, index) => `FeedSectionItem:${index}`}
      getItemType={({ __typename }) => __typename}
      estimatedItemSize={170}
      renderItem={({ item }) => <HiddenRow node={item} onUnhide={unhide} />}
      loading={loading.value}
      LoadingComponent={FullscreenSpinner}
      ListEmptyComponent={error.value ? <QueryErrorView refetch={refetch} /> : <EmptyState />}
      hasNextPage={hasNextPage.value && !error.value}
      onEndReached={queryActions.fetchMore}
      onRefresh={refetch}
      refreshing={refetching.value}
    />
  );
}

function HiddenRow({ node, onUnhide }: { node: HiddenNode; onUnhide: (ids: HiddenIds) => Promise<void> }) {
  const item = toHiddenItem(node);
  // Such a node still takes a place in the list's data, only without anything drawn.
  if (!item) return null;
  const { kind, name, image, ids } = item;
  return (
    <ListRow
      text={name ?? kind}
      subtext={kind}
      leftElement={<Avatar size="m" image={image} name={name} />}
      // Rows get other items when one has gone: a press belongs to the item it was made for.
      rightElement={
        <UnhideButton key={JSON.stringify(ids)} name={name ?? kind} onPress={() => onUnhide(ids)} />
      }
    />
  );
}

function UnhideButton({ name, onPress }: { name: string; onPress: () => Promise<void> }) {
  const [isLoading, setIsLoading] = useState(false);
  // Needs no `finally`: the action turns failures into a toast and the renewal chain catches its
  // own, so `onPress` doesn't reject and the spinner ends.
  const press = async () => {
    setIsLoading(true);
    await onPress();
    setIsLoading(false);
  };
  return (
    <Button
      size="s"
      variant="secondary"
      text="Unhide"
      accessibilityLabel={`Unhide ${name}`}
      loading={isLoading}
      onPress={press}
    />
  );
}
