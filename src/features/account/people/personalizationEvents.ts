import { BuyerAttributeKey } from "@app/schema";
import { useCallback } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import type { DisplayAttribute } from "./attributeGroups";

/** What was used. */
export enum BuyerPreferenceComponent {
  BuyerSubProfiles = "sub_profile",
  Memories = "memories",
  Attributes = "buyer_preference_personalization_attribute",
}

/** Gives what reports a press in the personalisation, also from its sheets. */
export function useReportPersonalization(uiComponentId: BuyerPreferenceComponent) {
  const { reportEvent } = useQuillet();
  return useCallback(
    (interactionType: InteractionType, interactionValue?: string) =>
      reportEvent({
        type: "interaction",
        interactionType,
        pageType: PageType.BuyerPreferencePersonalization,
        uiComponentId,
        interactionValue,
      }),
    [reportEvent, uiComponentId],
  );
}

/** Whose attributes, and what is known of them. Nobody's date of birth goes into a report, a child's least of all. */
export function getInteractionValueForAttributesValuesAndProfileId(
  profileId: string,
  attributes: readonly DisplayAttribute[],
) {
  const known = attributes.map(({ key, values }) =>
    key === BuyerAttributeKey.DATE_OF_BIRTH ? { key } : { key, values: values.map(({ value }) => value) },
  );
  return JSON.stringify({ profileId, attributes: known });
}
