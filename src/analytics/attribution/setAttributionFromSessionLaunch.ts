import type { ApolloClient } from "@apollo/client";
import { getLaunchUrl } from "@/platform/incomingLinks";
import { attributeLink } from "./attributeLink";

let launch: Promise<void> | undefined;

/**
 * Tells the server which link or ad the app was opened by. Once in each run: the launch belongs to the user who
 * was there first.
 */
export function setAttributionFromSessionLaunch(client: ApolloClient) {
  launch ??= getLaunchUrl().then((url) => attributeLink(client, url));
  return launch;
}
