import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { tap } from "rxjs";

const UPGRADE_REQUIRED = 426;
const QUERY = "AppVersionUpgrade";

/** When the server refuses this version of the app, the overlay that asks for the upgrade learns it at once. */
export const upgradeRequiredLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      error: (error) => {
        const isRefused = ServerError.is(error) && error.statusCode === UPGRADE_REQUIRED;
        if (isRefused && operation.operationName !== QUERY) {
          void operation.client.refetchQueries({ include: [QUERY] });
        }
      },
    }),
  ),
);
