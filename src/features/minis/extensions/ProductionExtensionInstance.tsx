import {
  AccessibilityProvider,
  darkTheme,
  type MinisParams,
  MinisParamsProvider,
  ModalV2Provider,
  TovoActionsProvider,
  theme,
  trustHosts,
} from "@app/minis-legacy-sdk/host";
import { type ComponentType, useEffect, useLayoutEffect, useMemo, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import type { HostPageActions, MiniBlock } from "../actions/miniBlock";
import { useTovoActionsImplementation } from "../actions/useTovoActionsImplementation";
import { fetchedManifest } from "./manifests";

interface Props extends MiniBlock {
  targetComponent: ComponentType<{ extensionData: unknown }>;
}

/** One block, with what its mini needs around it. What breaks in it takes nothing else along. */
export const ProductionExtensionInstance = (props: Props) => (
  <ErrorBoundary message="Uncaught mini-app extension error">
    <Block {...props} />
  </ErrorBoundary>
);

function Block({ targetComponent: Target, instance, extensionContext, ...page }: Props) {
  const { mini, data } = instance;
  const hostPageActions = useReturnedPageActions(mini, page.hostPageActions);
  const actions = useTovoActionsImplementation({ instance, extensionContext, hostPageActions });
  const trustedDomains = fetchedManifest(mini.handle)?.trusted_domains;
  // Before the block's own effects, which may begin to load. A mini that opens above the page has hosts of its own.
  useLayoutEffect(() => trustHosts(trustedDomains ?? []), [trustedDomains]);
  return (
    <AppThemeProvider lightTheme={theme} darkTheme={darkTheme}>
      <MinisParamsProvider
        miniAppID={mini.handle}
        environment="production"
        extensionData={data}
        extensionContext={extensionContext as MinisParams["extensionContext"]}
      >
        <AccessibilityProvider>
          <ModalV2Provider presentInsideNativeModal>
            <TovoActionsProvider value={actions}>
              <Target extensionData={data} />
            </TovoActionsProvider>
          </ModalV2Provider>
        </AccessibilityProvider>
      </MinisParamsProvider>
    </AppThemeProvider>
  );
}

/** What the page lets the block do. A block that goes or breaks leaves neither dead buttons nor its wishes behind. */
function useReturnedPageActions(mini: { handle: string }, page: HostPageActions | undefined) {
  const { onSetBuyButtonsEnabled, onUpdateLineItemAttributes } = page ?? {};
  const undo = useRef<{ buttons?: () => void; attributes?: () => void }>({});
  const { send } = useActions(() => ({
    setBuyButtonsEnabled(isEnabled: boolean) {
      undo.current.buttons = isEnabled ? undefined : () => onSetBuyButtonsEnabled?.(true);
      onSetBuyButtonsEnabled?.(isEnabled);
    },
    updateLineItemAttributes(
      ...wish: Parameters<NonNullable<HostPageActions["onUpdateLineItemAttributes"]>>
    ) {
      undo.current.attributes = () => onUpdateLineItemAttributes?.(mini, []);
      onUpdateLineItemAttributes?.(...wish);
    },
  }));
  useEffect(() => {
    const { current } = undo;
    return () => {
      current.buttons?.();
      current.attributes?.();
    };
  }, []);
  const canSwitch = Boolean(onSetBuyButtonsEnabled);
  const canWish = Boolean(onUpdateLineItemAttributes);
  return useMemo(
    () => ({
      onSetBuyButtonsEnabled: canSwitch ? send.setBuyButtonsEnabled : undefined,
      onUpdateLineItemAttributes: canWish ? send.updateLineItemAttributes : undefined,
    }),
    [canSwitch, canWish, send],
  );
}
