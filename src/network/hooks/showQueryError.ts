import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { graphQLErrorsOf } from "@/network/errors";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { InvalidRefreshTokenError } from "@/network/tokens/errors";
import { connection } from "@/platform/connection";

class GraphQLError extends Error {
  override name = "GraphQLError";
}

/** What the app does about a failed query unless the screen shows the failure itself. */
export function showQueryError(error: unknown) {
  // The screen that signs the user out, or asks for the newer version, says it all.
  if (isVersionRefused.peek() || (error instanceof InvalidRefreshTokenError && error.isSigningOut)) return;
  if (!connection.peek().isConnected) {
    produceEventBusEvent("global_error", { text: t("ErrorHandling.Apollo.NetworkConnection") });
    return;
  }
  produceEventBusEvent("global_error", { text: t("ErrorHandling.Apollo.ServerError") });
  reportQueryError(error);
}

/** For a failure that the screen itself shows. */
export function reportQueryError(error: unknown) {
  for (const { message, path, locations, extensions } of graphQLErrorsOf(error)) {
    bugsnag.error(new GraphQLError(message), (report) =>
      report.addMetadata("graphql", { path, locations, extensions }),
    );
  }
}
