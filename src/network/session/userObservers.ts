import type { ApolloClient } from "@apollo/client";

interface RegisteredUser {
  userId: number;
  tovoAccountUuid?: string;
  email?: string;
}

/** What a room above the network does when the user changes. */
interface UserObserver {
  /** Comes before anything is asked for in the user's name. */
  onUser?: (user: RegisteredUser) => void;
  /** A guest, or another user, has just signed in, and nothing was asked for in their name. Not at the app's start. */
  onSignIn?: (client: ApolloClient) => void;
  /** The user's flags are known: the first screen's data can be fetched. */
  onFlags?: (client: ApolloClient) => void;
  /** This user makes way, to nobody or to another one, whose tokens are stored by then. */
  onLeave?: (userId: string | undefined) => unknown;
  onSignOut?: () => void;
}

const observers: UserObserver[] = [];

export const userObservers: readonly UserObserver[] = observers;

/** For code that lives as long as the app. */
export function observeUser(observer: UserObserver) {
  observers.push(observer);
}
