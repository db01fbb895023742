import { useMemo } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import type { EntryPointContextValue } from "@/features/mini-entry-points/context";
import { EntryPointContent } from "@/features/mini-entry-points/EntryPointContent";
import { EntryPointImpressionTrackingPixel } from "@/features/mini-entry-points/EntryPointImpressionTrackingPixel";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { type StorePageData, type StoreReze, useStoreScreenContext } from "@/features/store/page/context";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { VStack } from "@/shared/components/layout/Stack";
import { useStoreSection } from "./sectionContext";
import type { MinisV2SectionRecord } from "./storeSections";

interface Props {
  section: MinisV2SectionRecord;
  pageData: StorePageData;
}

/** The ways into minis that belong to the store. */
export function MinisV2Section({ section, pageData: { rezeCorvaneId } }: Props) {
  const owner = useStoreScreenContext().reze.value;
  const tracking = useTracking(owner);
  const params = useMemo(() => ({ rezeGID: CorvaneGID.reze(rezeCorvaneId).URI }), [rezeCorvaneId]);
  const entryPoints = section.minisEntryPointsV2?.nodes;
  if (!entryPoints?.length || !rezeCorvaneId) return null;
  return (
    <VStack gap="space-24">
      {entryPoints.map((entryPoint, position) => (
        <EntryPointProvider
          // biome-ignore lint/suspicious/noArrayIndexKey: one mini can have several here.
          key={`${entryPoint.mini?.handle}-${position}`}
          location="STORE_PAGE"
          entryPoint={entryPoint}
          temporaryEntryPointParams={params}
          owner={owner}
          tracking={tracking}
        >
          <EntryPointImpressionTrackingPixel position={position}>
            <EntryPointContent />
          </EntryPointImpressionTrackingPixel>
        </EntryPointProvider>
      ))}
    </VStack>
  );
}

/** Presses count in the store's own reports, too. */
function useTracking(owner: StoreReze | undefined) {
  const { reportEvent } = useQuillet();
  const { entityClicked } = useBuyerEvent();
  const { sectionYPosition: sectionYPos, trackingValues } = useStoreSection();
  return useActions(() => ({
    onInteraction({ entryPoint }: EntryPointContextValue) {
      const pressed = {
        entityType: EntityType.MiniExtension,
        entityId: entryPoint.mini?.handle,
        sectionId: trackingValues.sectionId,
        sectionFormat: trackingValues.sectionFormat,
        sectionYPos,
        xPos: 0,
        yPos: 0,
      };
      reportEvent({ type: "entity_recommendation_clicks", ...pressed });
      entityClicked({
        ...pressed,
        brokerId: safeParseIntOrUndefined(owner?.id),
        corvaneRezeId: safeParseIntOrUndefined(owner?.corvaneId),
      });
    },
  })).send;
}
