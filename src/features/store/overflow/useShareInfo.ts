import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useGenerateShareLink } from "@/features/feed/actions/useGenerateShareLink";

interface SharedStore {
  id: string;
  name?: string | null;
  shareUrl?: string | null;
  referral?: boolean | null;
  rezeNetwork?: boolean | null;
  visualTheme?: { description?: string | null } | null;
}

/** What a menu about a store says of it, and how the store is shared: only within the app's own network. */
export function useShareInfo({ store }: { store: SharedStore | null | undefined }) {
  const { reportEvent } = useQuillet();
  const { nativeShare } = useGenerateShareLink();
  const { send } = useActions(() => ({
    onPress() {
      if (!store) return;
      const { id, shareUrl, referral } = store;
      reportEvent({
        type: "entity_interaction",
        entityType: EntityType.Broker,
        entityId: id,
        interactionType: InteractionType.Share,
        interactionValue: "",
        brokerId: safeParseInt(id),
        isReferral: referral,
      });
      safeFireAndForget(() => nativeShare({ type: "merchant", id, fallbackUrl: shareUrl ?? undefined }));
    },
  }));
  return {
    shareInfo: store?.rezeNetwork
      ? ({
          icon: "native-share",
          onPress: send.onPress,
          accessibilityLabel: t("Store.Overflow.ShareA11yLabel"),
        } as const)
      : undefined,
    storeName: store?.name ?? "",
    description: store?.visualTheme?.description ?? "",
  };
}
