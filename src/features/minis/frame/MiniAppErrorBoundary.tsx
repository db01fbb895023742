import { Component, type ReactNode } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { type MiniAppError, useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Props {
  /** What the mini itself wants to be shown in its place. */
  error?: MiniAppError;
  children: ReactNode;
}

/**
 * Keeps a mini that breaks to itself.
 *
 * @noUseSignals
 */
export class MiniAppErrorBoundary extends Component<Props, { uncaughtErrorHappened?: boolean }> {
  override state: { uncaughtErrorHappened?: boolean } = {};

  static getDerivedStateFromError() {
    return { uncaughtErrorHappened: true };
  }

  override componentDidCatch(caught: unknown) {
    const { message, stack } = (caught ?? {}) as Partial<Error>;
    const error = new Error(`Uncaught mini-app error: ${message ?? caught}`, { cause: caught });
    if (stack) error.stack = stack;
    bugsnag.error(error);
  }

  override render() {
    const { error, children } = this.props;
    return this.state.uncaughtErrorHappened || error ? <MiniAppErrorScreen error={error} /> : children;
  }
}

function MiniAppErrorScreen({ error }: Pick<Props, "error">) {
  const { setIsMiniAppClosing } = useMiniAppContext(true);
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap="space-8"
      padding="space-32"
      backgroundColor="bg-fill"
    >
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {error?.title || t("MinisPlatform.Error.DefaultTitle")}
      </Text>
      <Text textAlign="center">{error?.message || t("MinisPlatform.Error.DefaultMessage")}</Text>
      <TextButton onPress={() => setIsMiniAppClosing(true)}>{t("MinisPlatform.Error.Close")}</TextButton>
    </Box>
  );
}
