import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import { useRemoteMiniAppParamsCache } from "../remoteMini";

/** What a developer runs from their computer, if it draws a block in this place of a page. */
export function useDevelopedBuild(extensionTarget: ExtensionTarget) {
  const build = useRemoteMiniAppParamsCache();
  return build?.extensionTargets?.includes(extensionTarget) ? build : undefined;
}
