// What each user has agreed to, follows and has sent away of the minis.
import type { MiniScopeEnum } from "@app/schema";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

export type Subscription = { miniHandle: string; topicHandle: string; scopedEntityId: string | null };

export const miniChoicesOf = userState("minis", (_: User) => ({
  /** By the mini's handle. */
  grantedScopes: {} as Record<string, MiniScopeEnum[]>,
  subscriptions: [] as Subscription[],
  hiddenItems: [] as { miniHandle: string; externalId: string }[],
}));

export const hasHidden = (user: User, handle: string, id: string) =>
  miniChoicesOf(user).hiddenItems.some(
    ({ miniHandle, externalId }) => miniHandle === handle && externalId === id,
  );
