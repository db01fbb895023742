import type { ApolloClient } from "@apollo/client";
import { computed, signal } from "@preact/signals-react";
import { isGuestUser, isVerifiedUser } from "./accounts";
import { CurrentUserDocument, type CurrentUserQuery } from "./currentUser.generated";

const userId = signal<string | undefined>(undefined);
/** What the cache holds of the identity; after a sign-in still the former one's, until the server has answered. */
const cached = signal<CurrentUserQuery | null>(null);
const identity = computed(() =>
  cached.value?.currentUser && cached.value.currentUser.id === userId.value ? cached.value : undefined,
);
const accounts = computed(() => identity.value?.accounts);
const isVerified = computed(() => isVerifiedUser(accounts.value ?? []));

const authentication = {
  /** True for guests too: they have a session of their own. */
  isLoggedIn: signal(false),
  isGuestUser: computed(() => accounts.value !== undefined && isGuestUser(accounts.value)),
  isVerifiedUser: isVerified,
  /** The same: whoever has a verified account is past onboarding, at the latest with the next start. */
  isVerifiedOnboardedUser: isVerified,
  userId: computed(() => userId.value),
  userPublicId: computed(() => identity.value?.currentUser?.publicId ?? undefined),
  /** Absent until loaded. */
  accounts,
};

/** Who uses the app, as signals that all readers share. */
export const useAuthentication = () => authentication;

let stopFollowing: (() => void) | undefined;

/** From now on the signals tell of this user, and follow what the app learns of them. */
export function beginSession(client: ApolloClient, id: string) {
  stopFollowing?.();
  userId.value = id;
  authentication.isLoggedIn.value = true;
  stopFollowing = client.cache.watch<CurrentUserQuery>({
    query: CurrentUserDocument,
    optimistic: true,
    immediate: true,
    callback: (known) => {
      cached.value = known.complete ? known.result : null;
    },
  });
}

export function endSession() {
  stopFollowing?.();
  stopFollowing = undefined;
  authentication.isLoggedIn.value = false;
  userId.value = undefined;
  cached.value = null;
}
