import { ApolloClient, ApolloLink } from "@apollo/client";
import { isGrayApp } from "@/core/build";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { filterDefined } from "@/core/lib/defined";
import { cache } from "@/network/cache/cache";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { authLink } from "@/network/links/authLink";
import { canaryLink } from "@/network/links/canaryLink";
import { conditionerLink } from "@/network/links/conditionerLink";
import { debuggerLink } from "@/network/links/debuggerLink";
import { errorLink } from "@/network/links/errorLink";
import { featureFlagLink } from "@/network/links/featureFlagLink";
import { httpLink } from "@/network/links/httpLink";
import { languageLink } from "@/network/links/languageLink";
import { miniAppLink, minisPlatformVersionLink } from "@/network/links/miniLinks";
import { operationDetailsLink } from "@/network/links/operationDetailsLink";
import { retryLink } from "@/network/links/retryLink";
import { serverTracingLink } from "@/network/links/serverTracingLink";
import { timeoutLink } from "@/network/links/timeoutLink";
import { verboseLoggingLink } from "@/network/links/verboseLoggingLink";
import { metricsLink } from "@/observability/pages/metricsLink";
import { addDeveloperMenuItem, reloadApp } from "@/platform/developerMenu";

interface Options {
  upgradeRequiredLink?: ApolloLink;
  verboseLoggingEnabled?: boolean;
  attestationLink?: ApolloLink;
}

/** A client for the app server. All clients share their links, the gate of the start among them, and the cache. */
export function buildApolloClient({
  upgradeRequiredLink,
  verboseLoggingEnabled = false,
  attestationLink,
}: Options = {}): ApolloClient {
  // Operations pass from top to bottom, answers come back the other way. Headers above the retry are those of
  // the moment when the gate lets an operation go.
  const links = [
    clientContextLink,
    isGrayApp() && verboseLoggingEnabled ? verboseLoggingLink : undefined,
    operationDetailsLink,
    appBootPriorityLink,
    featureFlagLink,
    languageLink,
    miniAppLink,
    minisPlatformVersionLink,
    retryLink,
    errorLink,
    conditionerLink,
    debuggerLink,
    serverTracingLink,
    canaryLink,
    metricsLink,
    upgradeRequiredLink,
    authLink,
    attestationLink,
    timeoutLink,
    httpLink,
  ];
  const client = new ApolloClient({
    link: ApolloLink.from(filterDefined(links)),
    cache,
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
  client.onResetStore(() => cache.purge());
  client.onClearStore(() => cache.purge());
  if (isGrayApp()) {
    addDeveloperMenuItem("Clear the GraphQL store", () =>
      safeFireAndForget(async () => {
        await client.clearStore();
        reloadApp();
      }),
    );
  }
  return client;
}

/** Lets later links run operations of their own. */
const clientContextLink = new ApolloLink((operation, forward) => {
  operation.setContext({ client: operation.client });
  return forward(operation);
});
