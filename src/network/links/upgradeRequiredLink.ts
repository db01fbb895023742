import { ApolloLink } from "@apollo/client";
import { signal } from "@preact/signals-react";
import { tap } from "rxjs";
import { statusOf } from "./statusOf";

const UPGRADE_REQUIRED = 426;

/** The server no longer answers this version of the app. */
export const isVersionRefused = signal(false);

export const upgradeRequiredLink = new ApolloLink((operation, forward) => {
  const check = (error?: unknown) => {
    if (statusOf(operation, error) === UPGRADE_REQUIRED) isVersionRefused.value = true;
  };
  return forward(operation).pipe(tap({ next: () => check(), error: check }));
});
