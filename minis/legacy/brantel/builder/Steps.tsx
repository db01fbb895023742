import { Box } from "@app/minis-legacy-sdk";

interface StepsProps {
  totalSteps: number;
  currentStep: number;
}

/** How far something is. */
export const Steps = ({ totalSteps, currentStep }: StepsProps) => (
  <Box
    height={4}
    width="100%"
    overflow="hidden"
    borderRadius="max"
    backgroundColor="backgrounds-subdued"
    accessibilityRole="progressbar"
    accessibilityValue={{ min: 0, max: totalSteps, now: Math.min(currentStep, totalSteps) }}
  >
    <Box
      height={4}
      width={`${Math.min((currentStep / totalSteps) * 100, 100)}%`}
      borderRadius="max"
      backgroundColor={currentStep >= totalSteps ? "highlights-success" : "primary-button-background"}
    />
  </Box>
);
