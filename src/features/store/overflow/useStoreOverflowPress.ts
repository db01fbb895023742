import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Opens what there is to know and to do about a store. */
// TODO(store): a sheet over the store's page, in place of the dynamic store's menu.
export function useStoreOverflowPress({ rezeId }: { rezeId: string }) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  return useActions(() => ({
    onOverflowPress() {
      navigation.navigate("Store.Menu", { rezeId });
      reportEvent({
        type: "entity_interaction",
        brokerId: safeParseInt(rezeId),
        entityId: "",
        entityType: "",
        interactionType: InteractionType.RezeOverflowTapped,
      });
    },
  })).send;
}
