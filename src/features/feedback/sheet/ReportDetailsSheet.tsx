import { UserContentReportReason } from "@app/schema";
import type { StackScreenProps } from "@react-navigation/stack";
import { useState } from "react";
import { ScrollView } from "react-native";
import { useJurisdiction } from "@/analytics/consent";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { buttonSizeVariants } from "@/shared/components/buttons/buttonSizes";
import { TextField } from "@/shared/components/forms/TextField";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { SheetHeader } from "@/shared/components/sheets/SheetHeader";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { useSheetHeight } from "@/shared/components/sheets/useSheetHeight";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { useFeedback } from "./feedbackFlow";
import { type FeedbackRoutes, useSheetNavigation } from "./routes";

const MAX_LENGTH = 1000;
/** Of the words, the field and the link between header and button. */
const BODY_HEIGHT = 184;

/** Takes the user's own words and sends the report. In the European Union they can also give a legal notice. */
export function ReportDetailsSheet({
  route,
}: StackScreenProps<FeedbackRoutes, "ContentReportNonEUDetailsSheet">) {
  const reason = route.params?.reason ?? UserContentReportReason.OTHER;
  const { send } = useFeedback();
  const { goBackOrCancel } = useSheetNavigation();
  const { isMemberOfEuropeanUnion } = useJurisdiction();
  const openInAppLink = useOpenInAppLink();
  const [details, setDetails] = useState("");
  const [isSending, setSending] = useState(false);
  const { scaledDimension } = useTextScaleSettings();
  const { getHeightEstimate } = useSheetHeight();
  useSetSheetHeight(
    getHeightEstimate({
      dataLength: 1,
      rowHeight: scaledDimension(BODY_HEIGHT),
      footerHeight: buttonSizeVariants.l.minHeight + Spacing["space-16"],
    }),
  );

  const report = async () => {
    setSending(true);
    await send.report(reason, details.trim());
    setSending(false);
  };

  return (
    <Box flex={1}>
      <SheetHeader
        title={t(`Feed.RecommendationFeedback.ReportReason.${reason}`)}
        titleNumLines={2}
        onClose={goBackOrCancel}
      />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <Box paddingHorizontal="screen-margin" gap="space-16">
          <Text color="text-secondary">{t("Feed.RecommendationFeedback.DetailsText")}</Text>
          <TextField
            label={t("Feed.RecommendationFeedback.DetailsLabel")}
            value={details}
            onChangeText={setDetails}
            maxLength={MAX_LENGTH}
            multiline
            disabled={isSending}
          />
          {isMemberOfEuropeanUnion && (
            <PressableText
              variant="bodySmall"
              color="text-brand"
              onPress={() => void openInAppLink(EXTERNAL_LINKS.AUP_POLICY_REPORT)}
            >
              {t("Feed.RecommendationFeedback.LegalNotice")}
            </PressableText>
          )}
        </Box>
      </ScrollView>
      <Box paddingHorizontal="screen-margin" paddingTop="space-16">
        <Button
          size="l"
          text={t("Feed.RecommendationFeedback.SendReport")}
          loading={isSending}
          disabled={isSending}
          onPress={report}
        />
      </Box>
    </Box>
  );
}
