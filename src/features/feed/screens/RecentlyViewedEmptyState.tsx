import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { useGoHome } from "@/navigation/useGoHome";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";

/** For users who have taken all products out of the ones that they viewed. */
export function RecentlyViewedEmptyState() {
  const { isAccessibleFontScale } = useTextScaleSettings();
  if (!isAccessibleFontScale) {
    return (
      <Box height="100%" justifyContent="center" paddingHorizontal="space-32">
        <Content />
      </Box>
    );
  }
  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, justifyContent: "center", padding: Spacing["space-32"] }}
    >
      <Content />
    </ScrollView>
  );
}

function Content() {
  const goHome = useGoHome();
  const callToAction = t("Feed.SectionDetailsScreen.EmptyView.CTA");
  return (
    <>
      <Text variant="headerBold" textAlign="center">
        {t("Feed.SectionDetailsScreen.EmptyView.primaryText")}
      </Text>
      <Text variant="bodyLarge" textAlign="center" marginVertical="space-16">
        {t("Feed.SectionDetailsScreen.EmptyView.secondaryText")}
      </Text>
      <Box testID="recently-viewed-empty-state-cta" marginTop="space-32" alignItems="center">
        <Button
          testID="error-view-cta"
          variant="primary"
          paddingHorizontal="space-24"
          text={callToAction}
          onPress={goHome}
        />
      </Box>
    </>
  );
}
