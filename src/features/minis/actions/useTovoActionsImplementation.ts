import type { LegacyTovoActions } from "@app/minis-platform";
import type { MiniBlock } from "./miniBlock";
import { notYet } from "./notYet";
import { useCommonOperations } from "./useCommonOperations";
import { useGatedActions } from "./useGatedActions";

/** What minis of the legacy SDK can ask the app to do, and the blocks that they draw into its pages. */
export function useTovoActionsImplementation(block?: MiniBlock): LegacyTovoActions {
  const common = useCommonOperations(block);
  return useGatedActions(
    {
      ...common,
      openMiniViewer: notYet("openMiniViewer"),
      refetchExtensionData: notYet("refetchExtensionData"),
      reportEvent: notYet("reportEvent"),
      updateLineItemAttributes: notYet("updateLineItemAttributes"),
      setBuyButtonsEnabled: notYet("setBuyButtonsEnabled"),
    },
    block && { handle: block.instance.mini.handle, isRemote: block.instance.isRemote },
  );
}
