import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { cache } from "@/network/cache/cache";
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

/** Who was registered last in this run. The phone may not have kept it. */
let registeredId: string | undefined;

/** Whose traces the phone bears, also when this run has registered nobody yet. */
export const lastRegisteredUser = async () =>
  registeredId ?? ((await keyValueStore.getItem(lastSignedInUserId).catch(bugsnag.warn)) || undefined);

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
  const lastId = await lastRegisteredUser();
  const isAnotherUser = lastId !== undefined && lastId !== id;
  if (isAnotherUser) {
    await Promise.all([
      forgetAnswers(client, { isSignIn }),
      ...userObservers.map(({ onLeave }) => onLeave?.(lastId)),
    ]);
  }
  if (isSignIn) for (const { onSignIn } of userObservers) onSignIn?.(client);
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

  if (isAnotherUser) await clearWebCookies();
  registeredId = id;
  const identity = prefetch(client, CurrentUserDocument, undefined, { label: "CurrentUser", force: true });
  try {
    await loadFlags(client, { isFirstLaunch, force: isAnotherUser });
  } finally {
    // What the open screens show was meant for the former user.
    if (isAnotherUser) void client.refetchQueries({ include: "active" });
  }
  if (!skipPrefetchHomeFeed) for (const { onFlags } of userObservers) onFlags?.(client);

  // A sign-in changes the accounts, also of a guest who keeps their id. A start goes on with those it knows.
  if (isSignIn || isAnotherUser) await identity;
  safeFireAndForget(() => keyValueStore.setItem(lastSignedInUserId, id));
  reloadAllTimelines();
  if (!skipRegisterUserEvent) produceEventBusEvent("user_registered");
}

/** What the server told somebody else is none of the new user's business, now or after a restart. */
async function forgetAnswers(client: ApolloClient, { isSignIn }: { isSignIn: boolean }) {
  try {
    // This also drops the answers that are under way. At a start those are the new user's own.
    if (isSignIn) return await client.clearStore();
    await cache.reset();
    await cache.purge();
  } catch (error) {
    // The saved copy is still there, until the next one takes its place.
    bugsnag.warn(error);
  }
}
