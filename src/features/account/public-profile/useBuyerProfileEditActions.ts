import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { type ProfileField, profileFaultOf } from "@/shop/account/profileFault";
import {
  UserProfileUpdateMutationDocument,
  type UserProfileUpdateMutationMutation,
} from "@/shop/account/userProfile.generated";
import { BuyerProfileQueryDocument } from "./buyerProfile.generated";
import { profileVariables } from "./useBuyerProfile";

type Payload = UserProfileUpdateMutationMutation["userProfileInfoSet"] | undefined;

interface Profile {
  displayName: string;
  bio: string;
}

/** The form of the user's own public profile. */
export function useBuyerProfileEditActions(handle: string, saved: Profile, onSaved: () => void) {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const [isSaving, setSaving] = useState(false);
  // What the user hasn't touched follows the server.
  const [changes, setChanges] = useState<Partial<Profile>>({});
  const profile = { ...saved, ...changes };
  const [faults, setFaults] = useState<{ [Field in ProfileField]?: string }>({});
  const displayName = profile.displayName.trim();
  const bio = profile.bio.trim();
  const isChanged = displayName !== saved.displayName || bio !== saved.bio;

  const updateProfile = () =>
    makeChange(client, {
      async send(): Promise<Payload> {
        const variables = {
          // Users without a name can still say something of themselves.
          displayName: displayName === saved.displayName ? undefined : displayName,
          bio: bio === saved.bio ? undefined : bio,
        };
        const { data } = await client.mutate({ mutation: UserProfileUpdateMutationDocument, variables });
        return data?.userProfileInfoSet;
      },
      question: { query: BuyerProfileQueryDocument, variables: profileVariables(handle) },
      find(data) {
        const userProfile = data.userProfile?.userProfile;
        const isSaved = (userProfile?.displayName ?? "") === displayName && (userProfile?.bio ?? "") === bio;
        return userProfile && isSaved ? { userProfile, userErrors: [] } : undefined;
      },
    });

  async function save() {
    if (!isChanged || isSaving) return;
    setSaving(true);
    try {
      const { userProfile, userErrors = [] } = (await updateProfile()) ?? {};
      const found = userErrors.flatMap((refusal) => profileFaultOf(refusal) ?? []);
      if (found.length) return setFaults(Object.fromEntries(found.map(({ field, text }) => [field, text])));
      if (userErrors.length || !userProfile) return showError(userErrors[0]?.message);
      refetchShown(client, "AccountsAvatar", "CurrentUser");
      onSaved();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    } finally {
      setSaving(false);
    }
  }

  return {
    profile,
    faults,
    isChanged,
    isSaving,
    save,
    change(change: Partial<Profile>) {
      setChanges((before) => ({ ...before, ...change }));
      setFaults({});
    },
  };
}
