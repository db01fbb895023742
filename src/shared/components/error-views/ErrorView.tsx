import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

export interface ErrorViewProps extends BoxProps {
  title?: string;
  description?: string;
  callToAction?: { label?: string; a11yLabel?: string; onPress: () => void };
  hideGutters?: boolean;
  hideDescription?: boolean;
}

/** Says what could not be shown, with a way out if there is one. Very large text scrolls. */
export function ErrorView({
  title,
  description,
  callToAction,
  hideGutters = false,
  hideDescription = false,
  ...props
}: ErrorViewProps) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const gutter = hideGutters ? "space-12" : "space-32";

  const contents = (
    <>
      <Text variant="subtitle" textAlign="center" marginBottom="space-8">
        {title ?? t("ErrorScreen.GenericTitle")}
      </Text>
      {!hideDescription && (
        <Text variant="bodyLarge" textAlign="center" marginBottom="space-24">
          {description ?? t("ErrorScreen.GenericDescription")}
        </Text>
      )}
      {callToAction && (
        <Button
          testID="error-view-cta"
          variant="secondary"
          text={callToAction.label ?? t("ErrorScreen.GenericCTA")}
          accessibilityLabel={callToAction.a11yLabel ?? t("ErrorScreen.GenericA11yCTA")}
          onPress={() => callToAction.onPress()}
        />
      )}
    </>
  );

  if (isAccessibleFontScale) {
    return (
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center", alignItems: "center" }}>
        <Box
          justifyContent="center"
          alignItems="center"
          paddingHorizontal="space-32"
          paddingVertical={gutter}
          {...props}
        >
          {contents}
        </Box>
      </ScrollView>
    );
  }
  return (
    <Box justifyContent="center" alignItems="center" paddingHorizontal={gutter} {...props}>
      {contents}
    </Box>
  );
}
