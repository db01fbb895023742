import { ErrorLink } from "@apollo/client/link/error";
import { throwError } from "rxjs";
import { UnauthorizedRefreshError } from "@/network/tokens/errors";
import { retryOperationAfterTokenRefresh } from "@/network/tokens/retryOperationAfterTokenRefresh";
import { statusOf } from "./statusOf";

/** A server that refuses fresh tokens too would otherwise be asked for ever. */
const MOST_RETRIES = 2;

/** Renews the access token when the server refuses it. The refresh itself must not wait for a refresh. */
export const errorLink = new ErrorLink(({ error, result, operation }) => {
  const { client, tokenRetries = 0 } = operation.getContext();
  if (statusOf(operation, result ? undefined : error) !== 401) return;
  if (operation.operationName === "RefreshAccessToken") {
    return throwError(() => new UnauthorizedRefreshError(error.message, { cause: error }));
  }
  if (tokenRetries >= MOST_RETRIES) return;
  return retryOperationAfterTokenRefresh(operation, client);
});
