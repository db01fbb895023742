import { MinisApolloClientProvider } from "@app/minis-legacy-sdk/host";
import type { ProvidersProps } from "./StandaloneMiniProviders";
import { useMinisSession } from "./useMinisSession";

/** Around a mini that is a web page. The app asks the minis API for it: the page never gets the user's tokens. */
export const WebMiniProvider = (props: ProvidersProps) => (
  <MinisApolloClientProvider {...useMinisSession()} {...props} />
);
