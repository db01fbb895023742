import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { useToast } from "@/shared/components/toast/useToast";

export const ProcessOrderToastState = { Loading: "loading", Success: "success", Error: "error" } as const;
type State = (typeof ProcessOrderToastState)[keyof typeof ProcessOrderToastState];

interface Details {
  /** The store's logo. */
  imageUrl?: string | null;
  rezeName?: string | null;
  duration?: number;
}

/** Gives the function that tells what becomes of an order that a buyer token brings. Each toast replaces the one before. */
export function useProcessOrderToast() {
  const { showCustom, showFeedback, showError } = useToast();
  return useActions(() => ({
    show(state: State, { imageUrl, rezeName, duration }: Details = {}) {
      if (state === ProcessOrderToastState.Error) {
        return showError({ text: t("Toasts.ProcessOrder.Error"), duration });
      }
      if (state === ProcessOrderToastState.Loading) {
        const text = t("Toasts.ProcessOrder.Loading");
        return showCustom({
          text,
          duration: "persist",
          content: <OrderToast text={text} />,
        });
      }
      const text = rezeName
        ? t("Toasts.ProcessOrder.SuccessWithStore", { store: rezeName })
        : t("Toasts.ProcessOrder.Success");
      if (!imageUrl) return showFeedback({ text, duration });
      showCustom({ text, duration, content: <OrderToast text={text} imageUrl={imageUrl} /> });
    },
  })).send.show;
}

const SIZE = 24;

/** Without a picture there is still something to wait for. */
function OrderToast({ text, imageUrl }: { text: string; imageUrl?: string }) {
  const { colors } = useTheme();
  return (
    <HStack alignItems="center" flexShrink={1} gap="space-12">
      {imageUrl ? (
        <FastImageBox source={{ uri: imageUrl }} width={SIZE} height={SIZE} borderRadius="radius-8" />
      ) : (
        <TovoSpinner size="m" color={colors["text-inverse"]} />
      )}
      <Text variant="bodyTitleSmall" color="text-inverse" flexShrink={1}>
        {text}
      </Text>
    </HStack>
  );
}
