/*
 * Lists a mini's description, the actions handed in, a row for reporting and the legal notice, in
 * that order. The actions come ready made from the caller, while reporting is wired up here
 * through its own hook. Both are given onClose, so that either can close this sheet when it is
 * done.
 */
import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import type { MiniInfoFragment } from "@/shop/minis/miniInfo.generated";
import type { MiniInfoSheetAction } from "@/shop/minis/useMiniAppContext";
import type { MiniAppRef } from "./useMiniScreenshot";
import { useReportContentSheet } from "./useReportContentSheet";

interface Props {
  handle: string;
  mini: Pick<MiniInfoFragment, "description">;
  /** Their texts differ. */
  actions?: readonly MiniInfoSheetAction[];
  legalNotice?: string | null;
  entryPointParams?: MiniEntryPointParams;
  miniAppRef?: MiniAppRef;
  onClose: () => void;
}

/** What a mini is, and what can be done with it. */
export function MiniAppInfoSheet({
  handle,
  mini: { description },
  actions = [],
  legalNotice,
  entryPointParams,
  miniAppRef,
  onClose,
}: Props) {
  // Pressing the row opens the report form over this sheet; onClose is handed on for the end of a
  // report, not for its start.
  const reportContent = useReportContentSheet({
    handle,
    entryPointParams,
    miniAppRef,
    closeMiniAppInfoSheet: onClose,
  });
  // The double negation turns an empty string into false. React Native can't render a bare string
  // outside a Text.
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      {!!description && (
        <Text
          variant="bodySmall"
          color="text-tertiary"
          paddingHorizontal="screen-margin"
          paddingBottom="space-8"
        >
          {description}
        </Text>
      )}
      {actions.map(({ text, onPress }) => (
        <ListRow key={text} text={text} onPress={() => onPress(onClose)} />
      ))}
      <ListRow
        text={t("MinisPlatform.SDK.ContentModeration.ButtonCTA")}
        textColor="text-critical"
        onPress={reportContent}
      />
      {!!legalNotice && (
        <Text variant="caption" color="text-tertiary" paddingHorizontal="screen-margin" paddingTop="space-8">
          {legalNotice}
        </Text>
      )}
    </ScrollView>
  );
}
