/*
 * Shows the reasons for a report as radio rows and hands the chosen one to the caller on submit.
 * It sends nothing itself: the caller looks the reason up in externallyHandledReasons and either
 * opens a link or sends the report. Cancelling goes through the header's close button.
 */
import { MiniReportingReasonEnum as Reason } from "@app/schema";
import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SheetHeader } from "@/shared/components/sheets/SheetHeader";
import { MAX_SHEET_HEIGHT } from "@/shared/components/sheets/useSetSheetHeight";

/** These need a form of their own, which the law asks for. */
export const externallyHandledReasons: { readonly [reason in Reason]?: string } = {
  [Reason.COPYRIGHT_ISSUE]: EXTERNAL_LINKS.AUP_POLICY_REPORT,
  [Reason.INTELLECTUAL_PROPERTY_INFRINGEMENT]: EXTERNAL_LINKS.AUP_POLICY_REPORT,
};

/**
 * Shown in this order. Each reason needs a text under Report.Reason with the enum's value as its
 * key. The last two are those that lead to an external form.
 */
const reasons = [
  Reason.EXPLICIT_CONTENT,
  Reason.HATE_SPEECH,
  Reason.BULLYING_OR_HARASSMENT,
  Reason.ILLEGAL_ACTIVITIES_OR_UNREGULATED_GOODS,
  Reason.FALSE_INFORMATION,
  Reason.SPAM,
  Reason.PERSONAL_INFORMATION,
  Reason.CONFLICT_OF_INTEREST,
  Reason.UNRELATED,
  Reason.COPYRIGHT_ISSUE,
  Reason.INTELLECTUAL_PROPERTY_INFRINGEMENT,
];

interface Props {
  onCancel: () => void;
  onSubmitReport: (reason: Reason) => void;
}

/** Asks what is wrong with a mini. */
export function ReportContentForm({ onCancel, onSubmitReport }: Props) {
  // Undefined until the first press, which keeps the button disabled. A later press replaces the
  // choice but can't take it back.
  const [chosen, setChosen] = useState<Reason>();
  const { height } = useWindowDimensions();
  // The height is capped at a share of the window. Only the list shrinks and scrolls, so the
  // header and the submit button stay in view.
  return (
    <Box flexShrink={1} maxHeight={MAX_SHEET_HEIGHT * height}>
      <SheetHeader
        title={t("MinisPlatform.SDK.ContentModeration.Report.Title")}
        titleNumLines={2}
        onClose={onCancel}
      />
      <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
        <Box accessibilityRole="radiogroup" paddingHorizontal="screen-margin">
          {reasons.map((reason) => (
            <SelectorRow
              key={reason}
              label={t(`MinisPlatform.SDK.ContentModeration.Report.Reason.${reason}`)}
              selected={reason === chosen}
              onPress={() => setChosen(reason)}
            />
          ))}
        </Box>
      </ScrollView>
      <Box paddingTop="space-16" paddingHorizontal="screen-margin">
        <Button
          size="l"
          disabled={!chosen}
          text={t("MinisPlatform.SDK.ContentModeration.Report.Submit")}
          onPress={() => chosen && onSubmitReport(chosen)}
        />
      </Box>
    </Box>
  );
}
