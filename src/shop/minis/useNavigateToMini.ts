import { useCallback } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Mini {
  /** Its handle. */
  id: string;
  [parameter: string]: unknown;
}

/** Opens a mini from anywhere. */
// TODO(minis): development builds.
export function useNavigateToMini() {
  const navigation = useTovoNavigation();
  const page = useCurrentPageData();
  return useCallback(
    async (mini: Mini) =>
      navigation.navigate("MiniApp", {
        referringPageName: page.getPageType(),
        referringPageValue: page.getPageValue(),
        referringPageViewUuid: page.getPageViewUuid(),
        ...mini,
        screen: "mini",
        pageType: PageType.MiniViewer,
        pageValue: mini.id,
        autoReportPageView: true,
      }),
    [navigation, page],
  );
}
