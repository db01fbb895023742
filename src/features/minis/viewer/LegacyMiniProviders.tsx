import {
  MiniInFrontProvider,
  MiniProviders,
  type MinisParams,
  MinisParamsProvider,
  theme,
} from "@app/minis-legacy-sdk/host";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useTovoActionsImplementation } from "../actions/useTovoActionsImplementation";
import type { ProvidersProps } from "./StandaloneMiniProviders";
import { useMinisSession } from "./useMinisSession";

/** Around a mini that is written with the legacy SDK. */
export function LegacyMiniProviders(props: ProvidersProps) {
  const { handle, entryPoint, entryPointParams, extensionContext, extensionData } = useMiniAppContext(true);
  const params = { miniAppID: handle, environment: "production" };
  return (
    <MinisParamsProvider
      {...params}
      entryPoint={entryPoint as MinisParams["entryPoint"]}
      entryPointParams={entryPointParams}
      extensionContext={extensionContext as MinisParams["extensionContext"]}
      extensionData={extensionData}
    >
      <MiniInFrontProvider value={useIsScreenFocused()}>
        <MiniProviders
          {...useMinisSession()}
          {...props}
          {...params}
          actions={useTovoActionsImplementation}
          theme={theme}
        />
      </MiniInFrontProvider>
    </MinisParamsProvider>
  );
}
