import { decodeDevParams } from "@/navigation/links/definitions/devParams";
import type { MiniAppParams, RemoteMiniParams } from "@/shop/minis/miniAppParams";
import { isRemoteMini } from "../catalogue";

/** Of a developer's bundle. A link has them as a text, and other minis' links have some text there too. */
export function remoteMiniParamsOf({
  id,
  remoteMiniAppParams,
}: Pick<MiniAppParams, "id" | "remoteMiniAppParams">) {
  if (!isRemoteMini(id)) return;
  return typeof remoteMiniAppParams === "string"
    ? (decodeDevParams(remoteMiniAppParams) as RemoteMiniParams)
    : remoteMiniAppParams;
}
