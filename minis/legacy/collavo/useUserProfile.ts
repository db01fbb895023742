/*
 * Queries the current user and flattens the answer into a profile, with the query's loading and
 * error passed on beside it.
 */
import { useMinisQuery } from "@app/minis-legacy-sdk";
import { GetCurrentUserQueryDocument } from "./userProfile.generated";

/** Who is signed in. Every field is absent until the server has answered. */
export function useUserProfile() {
  const { data, loading, error } = useMinisQuery(GetCurrentUserQueryDocument, {});
  // The empty object also covers an answer without a user, so reading the fields can't throw.
  const { firstName, lastName, displayName, avatarImage } = data?.currentUser ?? {};
  return {
    userProfile: {
      firstName: firstName ?? undefined,
      lastName: lastName ?? undefined,
      fullName: firstName && lastName ? `${firstName} ${lastName}` : null,
      displayName: displayName ?? undefined,
      avatarImage: avatarImage?.url,
    },
    isLoading: loading,
    error,
  };
}
