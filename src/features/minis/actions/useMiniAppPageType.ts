import { PageType } from "@/core/currentPage/pageType";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

/** The page that events from the open mini name. */
export function useMiniAppPageType() {
  const { handle } = useMiniAppContext();
  return handle
    ? (PageType.MiniGenericPageType.replace("{{MiniID}}", () => handle) as PageType)
    : PageType.MiniGenericPageTypeUnknownID;
}
