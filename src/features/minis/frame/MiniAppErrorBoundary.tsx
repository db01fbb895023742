import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { type MiniAppError, useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Props {
  /** What the mini itself wants to be shown in its place. */
  error?: MiniAppError;
  children: ReactNode;
}

/** Keeps a mini that breaks to itself. */
export const MiniAppErrorBoundary = ({ error, children }: Props) => (
  <ErrorBoundary message="Uncaught mini-app error" fallback={() => <MiniAppErrorScreen error={error} />}>
    {error ? <MiniAppErrorScreen error={error} /> : children}
  </ErrorBoundary>
);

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
