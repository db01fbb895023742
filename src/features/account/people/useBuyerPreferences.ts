import { BuyerProfileRelation } from "@app/schema";
import { computed } from "@preact/signals-react";
import { useMemo } from "react";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { attributeGroupsOf } from "./attributeGroups";
import {
  BuyerAttributeDefinitionsDocument,
  BuyerProfilePreferencesDocument,
  type BuyerProfilePreferencesQuery,
} from "./buyerProfiles.generated";

export type BuyerProfile = BuyerProfilePreferencesQuery["buyerProfiles"][number];

const options = { variables: {}, fetchPolicy: "cache-and-network" } as const;
const nobody: readonly BuyerProfile[] = [];

/** The people whom the user shops for, and what is known of one of them: without an id, of the user. */
export function useBuyerPreferences(profileId?: string) {
  const profiles = useQuerySignal(BuyerProfilePreferencesDocument, options);
  const definitions = useQuerySignal(BuyerAttributeDefinitionsDocument, options);
  return useMemo(() => {
    const queries = [profiles, definitions];
    const buyerProfiles = computed(() => profiles.data.value?.buyerProfiles ?? nobody);
    const currentProfile = computed(() =>
      buyerProfiles.value.find(({ id, relation }) =>
        profileId ? id === profileId : relation === BuyerProfileRelation.SELF,
      ),
    );
    return {
      /** Not while an earlier answer can be shown. */
      loading: computed(() => queries.some(({ loading, data }) => loading.value && !data.value)),
      /** Something is missing that didn't come. */
      hasFailed: computed(() => queries.some(({ error, data }) => error.value && !data.value)),
      buyerProfiles,
      currentProfile,
      buyerProfilePreferencesData: profiles.data,
      attributeGroups: computed(() =>
        attributeGroupsOf(
          currentProfile.value?.attributes ?? [],
          definitions.data.value?.buyerAttributeDefinitions ?? [],
        ),
      ),
      // A failure shows in the queries themselves.
      refetch: () => void Promise.allSettled(queries.map(({ refetch }) => refetch())),
    };
  }, [profiles, definitions, profileId]);
}
