import type { WatchQueryFetchPolicy } from "@apollo/client";

interface Options {
  tovoCashInfo: { fetchPolicy: WatchQueryFetchPolicy; skip: boolean };
}

interface TovoCashBack {
  /** Such as "1%"; absent for who earns nothing. */
  formattedRate?: string;
}

const none: TovoCashBack = {};

// TODO(rewards): nobody earns anything.
/** What share of all orders the user gets back. */
export const useTovoCashBack = (_options?: Options) => none;
