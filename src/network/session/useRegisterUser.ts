import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { loadFlags } from "@/network/flags/loadFlags";
import { prefetch } from "@/network/hooks/prefetch";
import { keyValueStore } from "@/platform/keyValueStore";
import { clearWebCookies } from "@/platform/webCookies";
import { reloadAllTimelines } from "@/platform/widgets";
import { beginSession, useAuthentication } from "./authentication";
import { CurrentUserDocument } from "./currentUser.generated";
import { userObservers } from "./userObservers";

const { lastSignedInUserId } = ASYNC_STORAGE_KEYS;

interface Options {
  skipPrefetchHomeFeed?: boolean;
}

interface NewUser {
  userId: string | number;
  tovoAccountUuid?: string | null;
  email?: string | null;
  /** For callers that announce the user themselves, later. */
  skipRegisterUserEvent?: boolean;
  isFirstLaunch?: boolean;
}

/**
 * Ties the app to a user whose tokens are stored: at every start and after every sign-in. Fails when the flags
 * cannot be loaded; the user counts as signed in all the same.
 */
export function useRegisterUser({ skipPrefetchHomeFeed = false }: Options = {}) {
  const client = useApolloClient();
  const { isLoggedIn } = useAuthentication();
  return useCallback(
    (user: NewUser) => registerUser(client, user, { skipPrefetchHomeFeed, isSignIn: isLoggedIn.peek() }),
    [client, isLoggedIn, skipPrefetchHomeFeed],
  );
}

async function registerUser(
  client: ApolloClient,
  { userId, tovoAccountUuid, email, skipRegisterUserEvent = false, isFirstLaunch = false }: NewUser,
  { skipPrefetchHomeFeed, isSignIn }: Options & { isSignIn: boolean },
) {
  const id = String(userId);
  beginSession(client, id);
  if (/^\d+$/.test(id)) {
    bugsnag.setUser(id);
    const user = {
      userId: Number(id),
      tovoAccountUuid: tovoAccountUuid ?? undefined,
      email: email ?? undefined,
    };
    for (const { onUser } of userObservers) onUser?.(user);
  } else {
    console.error(`Invalid user id: '${id}'`);
  }

  const lastId = await keyValueStore.getItem(lastSignedInUserId);
  const isAnotherUser = Boolean(lastId) && lastId !== id;
  if (isAnotherUser) await clearWebCookies();
  const identity = prefetch(client, CurrentUserDocument, undefined, { label: "CurrentUser", force: true });
  await loadFlags(client, { isFirstLaunch, force: isAnotherUser });
  if (!skipPrefetchHomeFeed) for (const { onFlags } of userObservers) onFlags?.(client);

  // A sign-in changes the accounts, also of a guest who keeps their id. A start goes on with those it knows.
  if (isSignIn) await identity;
  await keyValueStore.setItem(lastSignedInUserId, id);
  reloadAllTimelines();
  if (!skipRegisterUserEvent) produceEventBusEvent("user_registered");
}
