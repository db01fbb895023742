import { SetSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";
import type { MiniInfoFragment } from "@/shop/minis/miniInfo.generated";
import { isThirdPartyMini } from "../catalogue";

const options = { defaultValue: new Set<string>(), serializer: SetSerializer };

/** What the user has to be told once of a mini. */
export function useMinisLegalNotice(
  handle: string,
  miniInfoSheetData: Pick<MiniInfoFragment, "legalNotice"> | null,
) {
  const [read, setRead] = usePersistedState("@mini-apps/visited-minis", options);
  const isDue = read !== undefined && !read.has(handle) && isThirdPartyMini(handle);
  return {
    legalNotice: (isDue && miniInfoSheetData?.legalNotice) || null,
    dismissLegalNotice: () => setRead((former) => new Set(former).add(handle)),
  };
}
