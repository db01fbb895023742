import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useMutation } from "@/network/hooks/useMutation";
import { useToast } from "@/shared/components/toast/useToast";
import { type ProfileField, profileFaultOf } from "@/shop/account/profileFault";
import { UserProfileUpdateMutationDocument } from "@/shop/account/userProfile.generated";

interface Profile {
  displayName: string;
  bio: string;
}

/** The form of the user's own public profile. */
export function useBuyerProfileEditActions(saved: Profile, onSaved: () => void) {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const [updateProfile, { loading }] = useMutation(UserProfileUpdateMutationDocument);
  // What the user hasn't touched follows the server.
  const [changes, setChanges] = useState<Partial<Profile>>({});
  const profile = { ...saved, ...changes };
  const [faults, setFaults] = useState<{ [Field in ProfileField]?: string }>({});
  const displayName = profile.displayName.trim();
  const bio = profile.bio.trim();
  const isChanged = displayName !== saved.displayName || bio !== saved.bio;

  async function save() {
    if (!isChanged || loading) return;
    try {
      const { data } = await updateProfile({
        variables: {
          // Users without a name can still say something of themselves.
          displayName: displayName === saved.displayName ? undefined : displayName,
          bio: bio === saved.bio ? undefined : bio,
        },
      });
      const { userProfile, userErrors = [] } = data?.userProfileInfoSet ?? {};
      const found = userErrors.flatMap((refusal) => profileFaultOf(refusal) ?? []);
      if (found.length) return setFaults(Object.fromEntries(found.map(({ field, text }) => [field, text])));
      if (userErrors.length || !userProfile) return showError(userErrors[0]?.message);
      refetchShown(client, "AccountsAvatar", "CurrentUser");
      onSaved();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    }
  }

  return {
    profile,
    faults,
    isChanged,
    isSaving: loading,
    save,
    change(change: Partial<Profile>) {
      setChanges((before) => ({ ...before, ...change }));
      setFaults({});
    },
  };
}
