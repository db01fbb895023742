import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useStoreScreenContext } from "@/features/store/page/context";
import { PillIcon } from "./DynamicStoreMenuPill";
import { DynamicStorePill, type PillLook } from "./DynamicStorePill";

/** Opens the search inside the store. */
export function DynamicStoreSearchPill(look: Pick<PillLook, "backgroundColor" | "borderStyle">) {
  const { rezeId, presentedReze, showTypeahead } = useStoreScreenContext();
  const { reportEvent } = useQuillet();
  const open = () => {
    if (!rezeId) return;
    showTypeahead.value = true;
    reportEvent({
      type: "entity_interaction",
      brokerId: safeParseInt(rezeId),
      entityId: "",
      entityType: "header",
      interactionType: InteractionType.RezeSearchTapped,
      interactionValue: rezeId,
      isReferral: presentedReze.peek()?.referral,
    });
  };
  return (
    <DynamicStorePill {...look} accessibilityLabel={t("Store.Search.Open")} onPress={open}>
      <PillIcon name="search" />
    </DynamicStorePill>
  );
}
