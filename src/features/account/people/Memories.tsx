/*
 * Lists a person's memories under a heading, and wraps heading and list in a pixel that reports an
 * impression for the section as a whole. Each memory sits in its own disappearing provider, which
 * its row reaches through a hook to come back after a failed deletion. Deleting itself is left to
 * the caller's function.
 */
import { sortBy } from "es-toolkit/array/sortBy";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { Divider } from "@/shared/components/layout/Divider";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { type Memory, MemoryRow } from "./MemoryRow";
import { BuyerPreferenceComponent } from "./personalizationEvents";

interface Props {
  /**
   * Missing and empty are treated alike: the heading goes too.
   */
  memories?: readonly Memory[];
  /** Answers whether the server did it. */
  onDelete: (memory: Memory) => Promise<boolean>;
  /**
   * Used only as the subject of the impression, not for the deletion.
   */
  profileId: string;
}

/** What the server has learned about a person. */
export function Memories({ memories, onDelete, profileId }: Props) {
  // The hook has to stand before the early return to run in each render. The pixel that calls it
  // is rendered only when there are memories.
  const reportSeen = useImpression(() => ({
    type: "entity_recommendation_impressions",
    sectionId: BuyerPreferenceComponent.Memories,
    entityId: BuyerPreferenceComponent.Memories,
    entityType: InteractionType.BuyerPreferencePersonalizationMemoryImpression,
    subjectId: profileId,
    xPos: 0,
    yPos: 0,
  }));
  if (!memories?.length) return null;
  // Its length and places decide the dividers: of three memories those at 0 and 1 have one below,
  // the one at 2 has none. The divider lies inside the disappearing view together with its row, so
  // that no line is left where a row has gone.
  const sorted = sortBy([...memories], ["sortOrder"]);
  return (
    <TrackingPixel id={BuyerPreferenceComponent.Memories} onImpression={reportSeen}>
      <VStack gap="space-2" paddingHorizontal="screen-margin">
        <Text variant="bodyTitleLarge" color="text-secondary" accessibilityRole="header">
          {t("AccountV2.BuyerProfilePersonalization.MemoriesSection.Title")}
        </Text>
        <Text variant="caption" color="text-agent">
          {t("AccountV2.BuyerProfilePersonalization.MemoriesSection.Description")}
        </Text>
      </VStack>
      {sorted.map((memory, place) => (
        <VStack key={memory.handle} testID={`memory-row-${memory.handle}`}>
          <DisappearingViewProvider itemId={memory.handle}>
            <MemoryRow memory={memory} onDelete={onDelete} />
            {place < sorted.length - 1 && <Divider variant="list_divider" marginHorizontal="screen-margin" />}
          </DisappearingViewProvider>
        </VStack>
      ))}
    </TrackingPixel>
  );
}
