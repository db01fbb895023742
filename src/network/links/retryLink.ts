import { RetryLink } from "@apollo/client/link/retry";
import { increment } from "@/observability/metrics";

const OPERATION_NAMES_TO_RETRY = ["SessionLaunch"];

export const retryLink = new RetryLink({
  delay: { initial: 100, max: 3000, jitter: true },
  attempts: {
    max: 2,
    retryIf: (_error, { operationName = "" }) => {
      if (!OPERATION_NAMES_TO_RETRY.includes(operationName)) return false;
      increment("GraphqlRetry", { operation_name: operationName });
      return true;
    },
  },
});
