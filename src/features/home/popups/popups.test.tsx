import { signal } from "@preact/signals-react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { PASSKEY_REGISTRATION_SHEET_ID } from "@/features/passkeys/prompt/usePasskeyRegistrationPromptBottomSheet";
import { renderScreen } from "@/testing/renderScreen";
import type { HomePopup } from "./homePopup";
import { useHomePopup } from "./useHomePopup";

const dismissed = jest.fn();
const popup = (id: string, status: HomePopup["status"]): HomePopup => ({
  id,
  status,
  type: "sheet",
  render: ({ onDismiss }) => <Text onPress={onDismiss}>{id}</Text>,
  dismiss: () => dismissed(id),
});

const candidates = signal<HomePopup[]>([]);
const offer = (terms: HomePopup["status"], passkey: HomePopup["status"]) =>
  act(async () => {
    candidates.value = [popup("terms", terms), popup(PASSKEY_REGISTRATION_SHEET_ID, passkey)];
  });
function Home() {
  useHomePopup(candidates.value);
  return <Text>home</Text>;
}
const shown = () => ["terms", PASSKEY_REGISTRATION_SHEET_ID].filter((id) => screen.queryByText(id));

test("one popup shows for each opening of home, in order, and tells its owner when it is done", async () => {
  await offer("loading", "active");
  const { cover, unmount } = await renderScreen(<Home />);
  expect(shown()).toEqual([]);
  await offer("active", "active");
  expect(shown()).toEqual(["terms"]);

  await cover();
  expect(shown()).toEqual(["terms"]);
  await fireEvent.press(screen.getByText("terms"));
  await waitFor(() => expect(dismissed).toHaveBeenCalledWith("terms"));
  await waitFor(() => expect(shown()).toEqual([]));
  await offer("inactive", "active");
  expect(shown()).toEqual([]);
  await unmount();

  const { requests } = await renderScreen(<Home />);
  expect(shown()).toEqual([PASSKEY_REGISTRATION_SHEET_ID]);
  expect(requests.map(({ name }) => name)).toContain("ExperimentExposureEventFire");
});

test.each([
  ["a link opened the app", "didLaunchViaDeeplink", true, false],
  ["a feature holds sheets back", "deactivateSheets", true, false],
  ["a picture covers the start", "bootAsset", { image: { url: "https://pictures.test/1" } }, undefined],
] as const)("none shows while %s", async (_case, name, blocking, free) => {
  const slot = sharedSlot(name, free);
  slot.value = blocking;
  await offer("active", "inactive");
  await renderScreen(<Home />);
  expect(shown()).toEqual([]);
  await act(async () => {
    slot.value = free;
  });
  expect(shown()).toEqual(["terms"]);
});
