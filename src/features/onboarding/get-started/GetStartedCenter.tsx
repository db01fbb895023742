import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useDisableButtons } from "../flow/flowState";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import { GetStartedBrandedCenterView } from "./GetStartedBrandedCenterView";
import { GetStartedDefaultCenterView } from "./GetStartedDefaultCenterView";
import type { GetStartedProps } from "./GetStartedStep";

/**
 * The server's picture, or else the app's own. Comes to rest once the user goes on. It stays in view: steps without a
 * screen, such as the sign-in with a passkey, run above it.
 */
export function GetStartedCenter() {
  const { isLeaving = false, onLeft } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const brandedImageUrl = useOnboardingAsset("get_started_image");
  const [hasFailed, setHasFailed] = useState(false);
  const [isAtRest, setAtRest] = useState(false);

  const { send } = useActions(() => ({ left: () => onLeft?.() }));
  // Beside very large texts there is nothing that moves.
  const isDone = isLeaving && (isAtRest || isAccessibleFontScale);
  useEffect(() => {
    if (isDone) send.left();
  }, [isDone, send]);

  const center = {
    // The next step unlocks its buttons while this screen still fades.
    isPlayingAnimation: !buttonsDisabled && !isLeaving,
    onAnimationStopped: () => setAtRest(true),
  };
  return (
    <Box flexGrow={1} alignSelf="stretch" alignItems="center" justifyContent="center">
      {brandedImageUrl && !hasFailed ? (
        <GetStartedBrandedCenterView
          {...center}
          brandedImageUrl={brandedImageUrl}
          onImageLoadFailed={() => setHasFailed(true)}
        />
      ) : (
        <GetStartedDefaultCenterView {...center} />
      )}
    </Box>
  );
}
