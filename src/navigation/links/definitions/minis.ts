import { PageType } from "@/core/currentPage/pageType";
import { WEB_SITES } from "@/core/endpoints";
import { queryText } from "@/core/url";
import { fetchEntryPointParamsFromQueryParams, normalizeMiniUrl, stripMiniUrl } from "../globalIds";
import type { LinkContext } from "../types";
import { isValidDevParams } from "./devParams";

export function openMini({ url, uriParams, queryParams, hooks, fromDeeplink }: LinkContext) {
  const { id = "", miniAppParams } = uriParams;
  const devParams = queryText(queryParams, "devParams");
  if (devParams && isValidDevParams(devParams)) {
    return hooks.navigateToMini({ id, encodedDevParams: devParams, initialUrl: `/${miniAppParams ?? ""}` });
  }
  const { currentPage } = hooks;
  return hooks.navigateToMini({
    id,
    remoteMiniAppParams: miniAppParams,
    entryPointParams: fetchEntryPointParamsFromQueryParams(queryParams),
    referringPageName: fromDeeplink ? PageType.DeepLinkUrl : currentPage.getPageType(),
    referringPageValue: fromDeeplink ? stripMiniUrl(url) : currentPage.getPageValue(),
    referringPageViewUuid: fromDeeplink ? undefined : currentPage.getPageViewUuid(),
    initialUrl: normalizeMiniUrl(url),
  });
}

/** Opens the mini that the content was made with. */
export async function openMiniContent({ url, uriParams, hooks }: LinkContext) {
  const { publicId = "", miniAppParams } = uriParams;
  const id = await hooks.miniHandleByPublicId(publicId);
  if (!id) return;
  await hooks.navigateToMini({
    id,
    remoteMiniAppParams: miniAppParams,
    referringPageName: PageType.DeepLinkUrl,
    referringPageValue: stripMiniUrl(url),
    initialUrl: `${WEB_SITES.app}/mini/${id}?public_id=${encodeURIComponent(publicId)}`,
  });
}
