import { useCallback } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { MiniAppParams, MiniTarget } from "./miniAppParams";
import { readRemoteBuildOf } from "./remoteMini";

/**
 * Opens a mini from anywhere. Developers get their own build of it instead, when they have chosen so or when
 * `forceRemote` says so.
 */
export function useNavigateToMini() {
  const navigation = useTovoNavigation();
  const page = useCurrentPageData();
  return useCallback(
    async (mini: MiniTarget, forceRemote?: boolean) => {
      // Without `pop` the mini would stand twice where a page lies above it.
      const open = (params: Omit<MiniAppParams, "screen">) =>
        navigation.navigate("MiniApp", { ...params, screen: "mini", pop: true });

      const { id, encodedDevParams, initialUrl } = mini;
      // What the app's pages know stays with them.
      if (encodedDevParams) return open({ id, encodedDevParams, initialUrl });

      const opened = {
        referringPageName: page.getPageType(),
        referringPageValue: page.getPageValue(),
        referringPageViewUuid: page.getPageViewUuid(),
        ...mini,
        pageType: PageType.MiniViewer,
        pageValue: id,
        autoReportPageView: true,
      };
      const build = await readRemoteBuildOf(id, forceRemote);
      if (!build) return open(opened);
      const { redirect: _, ...remoteMiniAppParams } = build;
      open({ ...opened, id: "remote", remoteMiniAppParams });
    },
    [navigation, page],
  );
}
