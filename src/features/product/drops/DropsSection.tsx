import type { SharedValue } from "react-native-reanimated";
import { useDropConsent } from "@/features/product/registration/useDropConsent";
import { useDropInvitation } from "@/features/product/registration/useDropInvitation";
import { Box } from "@/shared/components/box/Box";
import { DropsSectionInner } from "./DropsSectionInner";
import type { ProductDropFragment } from "./productDrop.generated";
import { useDropProgress } from "./useDropProgress";
import { useMediaShrinkAnimation } from "./useMediaShrinkAnimation";

interface Props {
  productDrop: ProductDropFragment;
  rezeName: string;
  /** Of the link that the buyer came by just now. */
  registrationToken?: string;
  dropMediaShrinkPercent: SharedValue<number>;
  /** Absent for a store without a privacy policy. */
  onPressPrivacy?: () => void;
}

/** Shows a buyer the step that stands between them and a drop. */
export function DropsSection({ dropMediaShrinkPercent, ...step }: Props) {
  const { state, resetFlow, passChallenge, refetchDrop } = useDropProgress(step.productDrop);
  const consent = useDropConsent(step.productDrop);
  const registrationToken = useDropInvitation(step.productDrop.id, step.registrationToken);
  useMediaShrinkAnimation({ dropMediaShrinkPercent, visibleState: state });
  return (
    // Its animations reach over what follows.
    <Box marginTop="space-16" marginBottom="space-8" zIndex={100}>
      <DropsSectionInner
        {...step}
        {...consent}
        registrationToken={registrationToken}
        state={state}
        refetchDrop={refetchDrop}
        onPassChallenge={passChallenge}
        onResetFlow={resetFlow}
      />
    </Box>
  );
}
