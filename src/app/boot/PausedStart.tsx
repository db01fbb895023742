import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import type { usePauseOnLaunch } from "./usePauseOnLaunch";

/** Shown to developers while they hold the start. */
export function PausedStart({
  pausedUserId: id,
  pausedUserIsNew,
  onContinueAfterPause,
}: ReturnType<typeof usePauseOnLaunch>) {
  const { showError } = useToast();
  // The start stays paused after a failure, and the developer can try again.
  const goOn = (pauseAgain: boolean) => onContinueAfterPause(pauseAgain).catch(() => showError());
  return (
    <VStack flex={1} justifyContent="center" gap="space-16" padding="screen-margin" backgroundColor="bg-fill">
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {t("Boot.Paused.Title")}
      </Text>
      <Text textAlign="center" selectable>
        {t(pausedUserIsNew ? "Boot.Paused.NewUser" : "Boot.Paused.KnownUser", { id })}
      </Text>
      <Button size="l" text={t("Boot.Paused.Continue")} onPress={() => goOn(false)} />
      <Button
        variant="tertiary"
        size="l"
        text={t("Boot.Paused.ContinueAndPauseAgain")}
        onPress={() => goOn(true)}
      />
    </VStack>
  );
}
