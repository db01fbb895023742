import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { Experiment } from "@/core/flags/ids";
import { useActions } from "@/core/state/hooks";
import { useSharedState } from "@/core/state/sharedState";
import { PASSKEY_REGISTRATION_SHEET_ID } from "@/features/passkeys/prompt/usePasskeyRegistrationPromptBottomSheet";
import { useExperimentExposure } from "@/network/flags/useExperimentExposure";
import { useSheet } from "@/shared/components/sheets/useSheet";
import type { HomePopup } from "./homePopup";

/** Something else claims the user's attention. */
function useIsBlocked() {
  const { value: isFromLink } = useSharedState("didLaunchViaDeeplink", false);
  const { value: isHeldBack } = useSharedState("deactivateSheets", false);
  const { value: asset } = useSharedState("bootAsset", undefined);
  return isFromLink || isHeldBack || !!asset?.image?.url || !!asset?.videoUrl;
}

/** Shows the first popup that is due, and no other until the screen is opened anew. */
export function useHomePopup(candidates: readonly HomePopup[]) {
  const isFocused = useIsFocused();
  const isBlocked = useIsBlocked();
  const syncExposure = useExperimentExposure();
  const showSheet = useSheet();
  const hasShown = useRef(false);
  const closeSheet = useRef<() => void>(undefined);

  const first = candidates.find(({ status }) => status !== "inactive");
  const due = isFocused && !isBlocked && first?.status === "active" ? first : undefined;

  const { send } = useActions(() => ({
    show(popup: HomePopup) {
      if (popup.id === PASSKEY_REGISTRATION_SHEET_ID) syncExposure([Experiment.PasskeySheet]);
      switch (popup.type) {
        case "systemPrompt":
          popup.onActivate?.();
          break;
        case "alert":
          popup.render?.({ onDismiss: () => undefined });
          break;
        case "sheet":
          closeSheet.current = showSheet((close) => {
            const onDismiss = () => {
              close();
              setTimeout(() => popup.dismiss?.());
            };
            return popup.render?.({ onDismiss });
          }, popup.showSheetOptions);
      }
    },
  }));
  useEffect(() => {
    if (!due || hasShown.current) return;
    // At once: a second one could be due before a sheet is drawn.
    hasShown.current = true;
    send.show(due);
  }, [due, send]);
  useEffect(() => () => closeSheet.current?.(), []);
}
