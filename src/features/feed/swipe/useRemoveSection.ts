import { useApolloClient } from "@apollo/client/react";
import { useDisappearingManager } from "@/shared/components/disappearing/DisappearingManager";

/** Takes a section, or anything else with an id, out of everything that shows it. */
export function useRemoveSectionFromCache() {
  const { cache } = useApolloClient();
  return (typename: string, id: string) => {
    cache.evict({ id: cache.identify({ __typename: typename, id }) });
  };
}

/**
 * Runs an action that makes the surrounding section obsolete. It looks as before until the action is done, then
 * leaves the feed; when the action fails, the section stays and so does `animate`'s failure.
 */
export function useRemoveSectionWithAnimation() {
  const manager = useDisappearingManager();
  const removeFromCache = useRemoveSectionFromCache();

  const animate = async (typename: string, id: string, action: () => Promise<unknown>) => {
    manager?.freeze();
    try {
      await action();
      await manager?.disappear(() => removeFromCache(typename, id));
    } finally {
      manager?.unfreeze();
    }
  };
  return { animate };
}
