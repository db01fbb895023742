import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import type { CollectingStatus } from "../claim-sheets/collectCampaign";

interface Props {
  /** Formatted. */
  amount?: string;
  collectionStatus: CollectingStatus;
  onCollectPress: () => void;
}

export function CollectTovoCashButton({ amount, collectionStatus, onCollectPress }: Props) {
  const minHeight = useAccessibleSize(44);
  const look = useMemo((): Partial<ButtonProps> => {
    const text = (name: string) => t(`TovoCash.Collect.Cta.${name}`, { amount });
    switch (collectionStatus) {
      case "collecting":
        return { loading: true, accessibilityLabel: text("CollectingA11yLabel") };
      case "collected":
        return { text: text("Collected") };
      default:
        return {
          text: text("Collect"),
          accessibilityLabel: text(amount ? "CollectA11yLabel" : "CollectA11yLabelNoAmount"),
          onPress() {
            playImpact();
            onCollectPress();
          },
        };
    }
  }, [amount, collectionStatus, onCollectPress]);
  return <Button testID="tovo-cash-collect-cta" {...look} style={{ minWidth: 180, minHeight }} />;
}
