import type { ActionResult } from "@app/minis-platform";
import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { launchARPreview } from "@/platform/arPreview";
import { share } from "@/platform/share";
import type { ShareContent } from "@/platform/share/types";
import { useOpenCart } from "@/shop/cart/carts";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { actionTypeOf } from "../actions/gateActions";
import { createPersistedItemOperations } from "../actions/miniStorage";
import { useGatedActions } from "../actions/useGatedActions";
import { useTovoActionsImplementationV2 } from "../actions/useTovoActionsImplementationV2";
import { namespaceOf } from "../storageKeys";
import { useContentOperations } from "./useContentOperations";
import { useMinisApiReads } from "./useMinisApiReads";
import { useRecommendedShopsWithTheme } from "./useRecommendedShopsWithTheme";
import { useTovoActionReportError } from "./useTovoActionReportError";
import { useTovoActionRequestPermission } from "./useTovoActionRequestPermission";

type PageAction = (params?: object) => Promise<ActionResult>;

/** All that a mini's page can ask the app to do, by the names that it sends. */
export function useWebMiniActions(): ReadonlyMap<string, PageAction> {
  const shared = useTovoActionsImplementationV2();
  const own = useGatedActions(useWebMiniOperations());
  return useMemo(() => {
    const actions = Object.entries({ ...shared, ...own }) as unknown as [string, PageAction][];
    return new Map(actions.map(([name, action]) => [actionTypeOf(name), action]));
  }, [shared, own]);
}

function useWebMiniOperations() {
  const { handle, uuid, encodedDevParams } = useMiniAppContext(true);
  const namespace = namespaceOf({ handle, uuid, encodedDevParams });
  const reads = useMinisApiReads();
  const openCart = useOpenCart();

  return {
    ...createPersistedItemOperations(namespace),
    ...reads,
    ...useContentOperations(),
    getRecommendedShops: useRecommendedShopsWithTheme(),
    async previewProductInAR(product: Parameters<typeof reads.getProduct>[0]) {
      const { data } = await reads.getProductMedia(product);
      const model = data.find((media) => media.mediaContentType === "MODEL_3D");
      if (!model) throw new Error("No 3D model found");
      const [glb, usdz] = ["glb", "usdz"].map(
        (format) => model.sources.find((source) => source.format === format)?.url,
      );
      if (!glb || !usdz) throw new Error("Missing 3d model source");
      await launchARPreview({ android: { mode: "ar_preferred", resizable: false }, urls: { glb, usdz } });
    },

    navigateToCart: () => openCart(),
    share: shareContent,
    // No phone opens just one other app with it. The user chooses that one in the sheet.
    shareSingle: shareContent,
    translateContentUp: ({ inputYPosition }: { inputYPosition: number }) =>
      produceEventBusEvent("web_input_focused", { inputYPosition }),
    translateContentDown: () => produceEventBusEvent("web_input_blurred"),
    requestPermission: useTovoActionRequestPermission(),
    reportError: useTovoActionReportError(),
  };
}

/** The phone's own files are none of the page's. */
function shareContent(content: ShareContent) {
  if (content.url && !/^(https?|data):/i.test(content.url)) throw new Error(`${content.url} can't be shared`);
  return share(content);
}
