import { useEffect, useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { type ProductDetails, useProductDetails } from "@/features/product/context";
import { isArSupported, launchARPreview } from "@/platform/arPreview";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { useToast } from "@/shared/components/toast/useToast";
import { MessageBubble } from "./MessageBubble";

/** The phone is asked once; a model can come later. */
export function useShowArButtonForPlatform({ modelSource }: { modelSource: object | null }) {
  const [isSupported, setIsSupported] = useState(false);
  useEffect(() => {
    void isArSupported().then(setIsSupported);
  }, []);
  return isSupported && modelSource !== null;
}

/** Shows the product in the user's own room, where the phone can. The first time a hint points to it. */
export function ArButton() {
  const { modelSource } = useProductDetails();
  const [hasSeenHint, setHasSeenHint] = usePersistedState("arHintSeen", { defaultValue: false });
  const model = modelSource.value;
  const preview = useArPreview();
  const { send } = useActions(() => ({
    forgetHint: () => setHasSeenHint(true),
    press(urls: NonNullable<typeof model>) {
      send.forgetHint();
      void preview(urls);
    },
  }));
  if (!useShowArButtonForPlatform({ modelSource: model }) || !model) return null;
  return (
    <Box>
      <IconButton
        name="ar-symbol"
        size="m"
        variant="outlined"
        accessibilityLabel={t("Products.AR.Button")}
        onPress={() => send.press(model)}
      />
      {hasSeenHint === false && (
        <Box position="absolute" bottom="100%" right={0} pointerEvents="none">
          <MessageBubble onDismiss={send.forgetHint}>{t("Products.AR.Hint")}</MessageBubble>
        </Box>
      )}
    </Box>
  );
}

function useArPreview() {
  const { showFullScreenSpinner } = useProductDetails();
  const { showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    async show(urls: NonNullable<ProductDetails["modelSource"]["value"]>) {
      showFullScreenSpinner.value = true;
      try {
        await launchARPreview({ android: { mode: "ar_preferred", resizable: false }, urls });
      } catch {
        showErrorWithNetworkCheck();
      } finally {
        showFullScreenSpinner.value = false;
      }
    },
  })).send.show;
}
