import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";

/** Milliseconds that the end of the onboarding waits for it. */
const PATIENCE = 500;

const isVisible = sharedSlot("isBrandedOnboardingTransitionVisible", false);

/** Whether nothing else can be seen. */
export const isBrandedTransitionVisible = () => isVisible.peek();

/** Plays `OnboardingBrandedTransition`. It is over, or covers the screen, when this is. */
export async function showBrandedTransition() {
  if (isVisible.peek()) return;
  isVisible.value = true;
  let stop = () => {};
  const isGone = new Promise<void>((resolve) => {
    stop = isVisible.subscribe((isShown) => {
      if (!isShown) resolve();
    });
  });
  await Promise.race([isGone, sleep(PATIENCE)]);
  stop();
}
