import { uniqBy } from "es-toolkit/array/uniqBy";
import { useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import type { PostItem } from "./ShoppablePost";

const withoutDoubles = (posts: readonly PostItem[]) => uniqBy(posts, ({ externalId }) => externalId);

/** A list of posts that grows: by one call at a time, and without those that it holds. */
export function usePosts(
  initialItems: readonly PostItem[],
  fetchMore?: () => Promise<readonly PostItem[] | null | undefined>,
) {
  const [posts, setPosts] = useState(() => withoutDoubles(initialItems));
  const isFetching = useRef(false);
  const { send } = useActions(() => ({
    async loadMore() {
      if (!fetchMore || isFetching.current) return;
      isFetching.current = true;
      try {
        const more = await fetchMore();
        if (more?.length) {
          setPosts((held) => {
            const all = withoutDoubles([...held, ...more]);
            return all.length > held.length ? all : held;
          });
        }
      } catch (error) {
        // The list's end asks again.
        console.warn("More posts could not be fetched", error);
      } finally {
        isFetching.current = false;
      }
    },
  }));
  return { posts, loadMore: send.loadMore };
}
