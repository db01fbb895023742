/*
 * Presses a follow button through a whole round: a follow that works, then an unfollow that the
 * app holds open and at last refuses.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderMini } from "@/testing/renderMini";
import { useFollowing } from "./useFollowing";

function Follow({ known }: { known: boolean }) {
  const { isFollowing, toggle } = useFollowing({ rezeId: "7", rezeName: "Moss", initialIsFollowing: known });
  return <Text onPress={toggle}>{isFollowing ? "Following" : "Follow"}</Text>;
}

test("a follow shows at once, whatever was known before, and is taken back when the app refuses", async () => {
  jest.spyOn(console, "log").mockImplementation();
  let refuse = () => {};
  const unfollowReze = () =>
    new Promise<{ ok: false; error: Error }>((resolve) => {
      // Set only when the unfollow is called, so the answer stays open until the test calls
      // `refuse`.
      refuse = () => resolve({ ok: false, error: new Error("No") });
    });
  const { calls, rerender } = await renderMini(<Follow known={false} />, { actions: { unfollowReze } });
  const press = (name: string) => userEvent.press(screen.getByText(name));
  await press("Follow");
  await press("Following");
  // The answer to a question from before the last press.
  await rerender(<Follow known />);
  // The unfollow is still under way, so this press does nothing: the calls stay at two, one follow
  // and one unfollow.
  await press("Follow");
  expect(calls.filter(({ action }) => /^(un)?followReze$/.test(action))).toHaveLength(2);
  await act(async () => refuse());
  // Back to what was shown before the refused press.
  screen.getByText("Following");
  expect(calls.at(-1)).toEqual({
    action: "showErrorToast",
    parameters: { message: "Moss could not be unfollowed. Please try again." },
  });
});
