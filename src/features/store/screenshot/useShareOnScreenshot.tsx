import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { openShareSheet } from "@/features/feed/actions/openShareSheet";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { observeScreenshots } from "@/platform/screenshots";
import { useSheet } from "@/shared/components/sheets/useSheet";
import type { MerchantContentProps } from "./MerchantContent";
import { ScreenshotShareCard } from "./ScreenshotShareCard";

interface Shared extends MerchantContentProps {
  rezeShareUrl?: string | null;
  canShowSheet: () => boolean;
}

/** Offers a link to the store when the user takes a picture of it, once while its page stands. */
export function useShareOnScreenshot({ rezeShareUrl, canShowSheet, ...merchant }: Shared) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const showSheet = useSheet({ dismissOnNavigation: true });
  const hasOffered = useRef(false);
  const { rezeId } = merchant;

  const { send } = useActions(() => ({
    offer() {
      if (hasOffered.current || !rezeShareUrl || !navigation.isFocused() || !canShowSheet()) return;
      hasOffered.current = true;
      let isShared = false;
      showSheet(
        (dismiss) => (
          <ScreenshotShareCard
            {...merchant}
            onPress={() => {
              dismiss();
              // The button takes presses until the sheet has gone.
              if (isShared) return;
              isShared = true;
              reportEvent({
                type: "entity_interaction",
                entityType: EntityType.Broker,
                entityId: rezeId,
                interactionType: InteractionType.Share,
                interactionValue: "screenshot",
                brokerId: safeParseInt(rezeId),
              });
              openShareSheet(rezeShareUrl);
            }}
          />
        ),
        { header: {} },
      );
    },
  }));
  useEffect(() => observeScreenshots(send.offer), [send]);
}
