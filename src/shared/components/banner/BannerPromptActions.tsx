import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import type { ButtonVariant } from "@/shared/components/theme/theme";
import { type BannerVariant, bannerVariants } from "./bannerVariants";

export interface BannerCallToAction {
  text: string;
  onPress: () => void;
  /** Default: what suits the banner. */
  variant?: ButtonVariant;
  accessibilityLabel?: string;
  testID?: string;
}

interface Props {
  ctaButton?: BannerCallToAction;
  variant?: BannerVariant;
}

export function BannerPromptActions({ ctaButton, variant = "primary" }: Props) {
  if (!ctaButton) return null;
  const { text, accessibilityLabel = text, onPress, testID } = ctaButton;
  return (
    <Box width="100%" flexDirection="row" justifyContent="center" marginTop="space-16" gap="space-8">
      <Box flexGrow={1}>
        <Button
          size="m"
          variant={ctaButton.variant ?? bannerVariants[variant].mainCTA}
          text={text}
          accessibilityLabel={accessibilityLabel}
          testID={testID}
          onPress={() => onPress()}
        />
      </Box>
    </Box>
  );
}
