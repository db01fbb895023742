import { useCallback } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useFocusInside } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";

const store =
  Platform.OS === "android"
    ? { button: "UpgradeRequired.ButtonAndroidRelease", url: EXTERNAL_LINKS.PLAY_STORE_LINK }
    : { button: "UpgradeRequired.ButtoniOSRelease", url: EXTERNAL_LINKS.APP_STORE_LINK };

interface Props {
  /** For an upgrade that can wait. */
  onClose?: () => void;
}

/** Leads the user to the store, for a newer version of the app. */
export function UpgradeView({ onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  useBackHandler(
    useCallback(() => {
      onClose?.();
      return Boolean(onClose);
    }, [onClose]),
  );
  const openStore = () => {
    reportEvent({ type: "interaction", interactionType: InteractionType.UpgradePromptAppStoreOpened });
    void openInAppLink(store.url);
  };
  return (
    <Box
      ref={useFocusInside()}
      role="dialog"
      aria-modal
      tabIndex={-1}
      flex={1}
      backgroundColor="bg-fill"
      style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}
    >
      <Box height={44} alignItems="flex-end" justifyContent="center" marginHorizontal="screen-margin">
        {onClose && <SheetCloseButton onClose={onClose} accessibilityLabel={t("UpgradeRequired.Later")} />}
      </Box>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <VStack
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          gap="space-12"
          padding="screen-margin"
        >
          <UpdateRequiredIllustration />
          <Text variant="headerBold" textAlign="center" accessibilityRole="header">
            {t(onClose ? "UpgradeRequired.TitleRecommended" : "UpgradeRequired.Title")}
          </Text>
          <Text color="text-secondary" textAlign="center">
            {t(onClose ? "UpgradeRequired.MessageRecommended" : "UpgradeRequired.Message")}
          </Text>
        </VStack>
        <Box padding="screen-margin">
          <Button size="l" text={t(store.button)} onPress={openStore} />
        </Box>
      </ScrollView>
    </Box>
  );
}

const UpdateRequiredIllustration = () => (
  <Box
    width={128}
    height={128}
    marginBottom="space-16"
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-max"
    backgroundColor="bg-fill-secondary"
  >
    <Icon name="tovo-boxed-logo" sizeInPixels={64} color="text-brand" />
    <Box
      position="absolute"
      right={8}
      bottom={8}
      padding="space-8"
      borderRadius="radius-max"
      backgroundColor="bg-fill-brand"
    >
      <Icon name="arrow-up" size="m" color="text-fixed-light" />
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  // The focus that it gets in a browser needs no mark.
  view: { outlineWidth: 0, outlineStyle: "solid" },
  content: { flexGrow: 1 },
});
