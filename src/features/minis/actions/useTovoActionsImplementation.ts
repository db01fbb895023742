import type { LegacyTovoActions } from "@app/minis-platform";
import { produceEventBusEvent } from "@/core/eventBus";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import type { Operations } from "./gateActions";
import type { MiniBlock } from "./miniBlock";
import { useCommonOperations } from "./useCommonOperations";
import { useExtensionEventReporter } from "./useExtensionEventReporter";
import { useGatedActions } from "./useGatedActions";

/** What minis of the legacy SDK can ask the app to do, and the blocks that they draw into its pages. */
export function useTovoActionsImplementation(block?: MiniBlock): LegacyTovoActions {
  const navigateToMini = useNavigateToMini();
  const reportExtensionEvent = useExtensionEventReporter();

  function blockFor(action: string) {
    if (!block) throw new Error(`Only a mini's block in a page can call "${action}"`);
    return block;
  }
  const onPage = <Callback>(callback: Callback | undefined) => {
    if (!callback) throw new Error("The page has no buttons that buy");
    return callback;
  };

  const operations: Operations<LegacyTovoActions> = {
    ...useCommonOperations(block),
    openMiniViewer(extraData) {
      const { instance, extensionContext } = blockFor("openMiniViewer");
      const { mini, data, isRemote } = instance;
      // Some blocks hand it straight to their buttons.
      const isPress = extraData && "nativeEvent" in extraData;
      return navigateToMini(
        {
          id: mini.handle,
          extensionData: data,
          extensionContext: { ...extensionContext, extraData: isPress ? undefined : extraData },
        },
        isRemote,
      );
    },
    refetchExtensionData() {
      const { target } = blockFor("refetchExtensionData").instance;
      produceEventBusEvent("minis_refetch_extension_data", { target });
    },
    reportEvent: (event) => reportExtensionEvent({ event, ...block }),
    updateLineItemAttributes({ lineItemAttributes }) {
      const { instance, hostPageActions } = blockFor("updateLineItemAttributes");
      onPage(hostPageActions?.onUpdateLineItemAttributes)(instance.mini, lineItemAttributes);
    },
    setBuyButtonsEnabled(isEnabled) {
      onPage(blockFor("setBuyButtonsEnabled").hostPageActions?.onSetBuyButtonsEnabled)(isEnabled);
    },
  };
  return useGatedActions(
    operations,
    block && { handle: block.instance.mini.handle, isRemote: block.instance.isRemote },
  );
}
