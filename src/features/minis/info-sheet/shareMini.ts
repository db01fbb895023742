import { snakeCase } from "es-toolkit/string/snakeCase";
import { WEB_SITES } from "@/core/endpoints";
import { openShareSheet } from "@/features/feed/actions/openShareSheet";
import { stripRemoteMiniAppPrefix } from "@/features/minis/storageKeys";
import { GlobalID } from "@/navigation/links/globalIds";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";

interface Shared {
  handle: string;
  entryPointParams?: MiniEntryPointParams;
}

/** Lets the user send a link that opens the mini where it was opened here. */
export const shareMini = (mini: Shared) => openShareSheet(linkToMini(mini));

/** Without the mark of a developer's build: others have the published one. */
export const linkToMini = ({ handle, entryPointParams }: Shared) =>
  `${WEB_SITES.app}/mini/${stripRemoteMiniAppPrefix(handle)}${entryPointParams ? queryOf(entryPointParams) : ""}`;

function queryOf(params: MiniEntryPointParams) {
  const pairs = Object.entries(params).flatMap(([key, value]) => {
    if (!value) return [];
    const id = GlobalID.parse(value);
    return id
      ? `${snakeCase(key.replace("GID", "_id"))}=${encodeURIComponent(id.modelId)}`
      : `${snakeCase(key)}=${encodeURIComponent(value)}`;
  });
  // Minis know some under two names, and a link that says a thing twice says nothing.
  return `?${[...new Set(pairs)].sort().join("&")}`;
}
