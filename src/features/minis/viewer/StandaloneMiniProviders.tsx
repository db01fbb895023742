import { MiniProviders } from "@app/minis-sdk/providers";
import type { ReactNode } from "react";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useTovoActionsImplementationV2 } from "../actions/useTovoActionsImplementationV2";
import type { MinisCredentials } from "./useMinisAuthTokens";
import { useMinisSession } from "./useMinisSession";

export interface ProvidersProps {
  initialApiKeys: MinisCredentials["apiKeys"];
  apiHeaders: MinisCredentials["headers"];
  children: ReactNode;
}

/** Around a mini that is written with the current SDK. */
export function StandaloneMiniProviders(props: ProvidersProps) {
  const { handle, manifest, mini, initialUrl } = useMiniAppContext(true);
  return (
    <MiniProviders
      {...useMinisSession()}
      {...props}
      actions={useTovoActionsImplementationV2}
      miniAppID={handle}
      environment="production"
      permissions={manifest.permissions}
      initialUrl={initialUrl}
      miniName={mini?.name ?? manifest.name}
    />
  );
}
