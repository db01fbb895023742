import * as Haptics from "expo-haptics";

const styles = {
  light: Haptics.ImpactFeedbackStyle.Light,
  medium: Haptics.ImpactFeedbackStyle.Medium,
  heavy: Haptics.ImpactFeedbackStyle.Heavy,
};

/** A short tap against the finger. Phones that cannot do it stay still. */
export function playImpact(strength: keyof typeof styles = "light") {
  Haptics.impactAsync(styles[strength]).catch(() => undefined);
}
