import { act, waitFor } from "@testing-library/react-native";
import { getOnboardingState, type OnboardingState, storeOnboardingState } from "@/core/onboardingState";
import { renderApp } from "@/testing/renderApp";
import { usePersistentOnboarding } from "./usePersistentOnboarding";

let store: ReturnType<typeof usePersistentOnboarding>;
function Storing({ own }: { own?: OnboardingState }) {
  store = usePersistentOnboarding(own);
  return null;
}

test.each<[string, OnboardingState | undefined, OnboardingState[], OnboardingState]>([
  ["goes forward only", undefined, ["getStarted", "completed", "completed", "getStarted"], "completed"],
  ["is the hook's own, whatever is asked for", "completed", ["getStarted"], "completed"],
  ["isn't completed before its end", undefined, ["getStarted"], "getStarted"],
])("the state of the onboarding %s", async (_case, own, asked, stored) => {
  storeOnboardingState("notStarted");
  // The server isn't there, and nobody minds.
  const { requests } = await renderApp(<Storing own={own} />);
  await act(async () => {
    for (const state of asked) await store(state);
  });
  expect(await getOnboardingState()).toBe(stored);
  const told = stored === "completed" ? [{ input: { step: "FINISHED" } }] : [];
  await waitFor(() =>
    expect(requests.filter(({ name }) => name === "UserJourneyStepComplete").map(({ sent }) => sent)).toEqual(
      told,
    ),
  );
});
