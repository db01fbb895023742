import { playImpact } from "@/platform/haptics";
import { Button } from "@/shared/components/buttons/Button";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { StaffScreen } from "./StaffScreen";

const strengths = { light: "Light", medium: "Medium", heavy: "Heavy" } as const;

/** How strong a tap feels on this phone. */
export const HapticFeedbackPlaygroundScreen = () => (
  <StaffScreen scrolls title="Haptics">
    <ContentMarginContainer gap="space-16" paddingVertical="space-16">
      {(Object.keys(strengths) as (keyof typeof strengths)[]).map((strength) => (
        <Button
          key={strength}
          variant="secondary"
          text={strengths[strength]}
          onPress={() => playImpact(strength)}
        />
      ))}
    </ContentMarginContainer>
  </StaffScreen>
);
