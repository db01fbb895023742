import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { AttributePersonalizationSheet } from "./AttributePersonalizationSheet";
import type { DisplayAttribute } from "./attributeGroups";
import {
  BuyerPreferenceComponent,
  getInteractionValueForAttributesValuesAndProfileId,
  useReportPersonalization,
} from "./personalizationEvents";

/** Gives what lets the user say something of a person. */
export function useProfilePersonalizationSheet(profileId: string) {
  const showSheet = useSheet();
  const report = useReportPersonalization(BuyerPreferenceComponent.Attributes);
  return useActions(() => ({
    show(sheetTitle: string, attributes: readonly DisplayAttribute[]) {
      const value = getInteractionValueForAttributesValuesAndProfileId(profileId, attributes);
      report(InteractionType.BuyerPreferencePersonalizationAttributeTapped, value);
      showSheet(
        (dismissModal) => (
          <AttributePersonalizationSheet
            attributes={attributes}
            dismissModal={dismissModal}
            profileId={profileId}
          />
        ),
        {
          header: { title: sheetTitle },
          avoidKeyboardWithScrollableContent: true,
          onCancel: () =>
            report(
              InteractionType.BuyerPreferencePersonalizationAttributePersonalizationSheetDismissed,
              value,
            ),
        },
      );
    },
  })).send;
}
