import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { FeatureFlag } from "@/core/flags/ids";
import { setFeatureFlagOverride, storedOverrides } from "@/core/flags/overrides";
import { setPersistedState } from "@/core/storage/persistedState";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderScreen } from "@/testing/renderScreen";
import { CustomCheckoutVersionItem } from "./CustomCheckoutVersionItem";
import { FeatureFlagsScreen } from "./flags/FeatureFlagsScreen";
import { FieldEditor } from "./json/FieldEditor";
import { PersistentStorageScreen } from "./PersistentStorageScreen";
import { StaffScreen } from "./StaffScreen";

const build = jest.mocked(jest.requireMock<typeof import("@/core/build")>("@/core/build"));
jest.mock("@/core/build", () => ({
  ...jest.requireActual("@/core/build"),
  isPublicFacingApp: jest.fn(() => false),
}));
afterEach(() => build.isPublicFacingApp.mockReturnValue(false));

test("in a public build only staff see what is theirs", async () => {
  build.isPublicFacingApp.mockReturnValue(true);
  await renderScreen(<StaffScreen title="Tools">{null}</StaffScreen>);
  expect(await screen.findByText("This page is for Tovo's staff.")).toBeOnTheScreen();
});

let value: { a: { b: unknown[] }; other: number };
function Editors({ field }: { field: string }) {
  const state = useState({ a: { b: [1, 2] as unknown[] }, other: 3 });
  [value] = state;
  return <FieldEditor state={state} field={field} />;
}

describe("a field's editors", () => {
  const write = async (title: string, text: string) => {
    const input = screen.getByLabelText(title);
    await fireEvent(input, "focus");
    await fireEvent.changeText(input, text);
    await fireEvent(input, "blur");
  };

  test("change one element or all, and nothing by a mere look", async () => {
    await renderScreen(<Editors field="a.b" />);
    const all = screen.getByLabelText("a.b[*]");
    await fireEvent(all, "focus");
    await fireEvent(all, "blur");
    expect(value.a.b).toEqual([1, 2]);

    await write("a.b[1]", "[3,4]");
    expect(value).toEqual({ a: { b: [1, [3, 4]] }, other: 3 });
    expect(screen.getByLabelText("a.b[1]").props.value).toBe("[\n    3,\n    4\n]");
    await write("a.b[*]", "5");
    expect(value.a.b).toEqual([5, 5]);
  });

  test("keep what is no JSON for correction, and don't apply it", async () => {
    await renderScreen(<Editors field="other" />);
    await write("other", "{oops");
    expect(value.other).toBe(3);
    expect(screen.getByLabelText("other").props.value).toBe("{oops");
  });
});

function CheckoutVersion({ onStore }: { onStore: (version: string) => void }) {
  const [version, setVersion] = useState<string | null>(null);
  const change = (changed: string) => {
    onStore(changed);
    setVersion(changed);
  };
  return <CustomCheckoutVersionItem value={version} onValueChange={change} />;
}

test("the checkout's version is set, changed and taken back by one button", async () => {
  const stored: string[] = [];
  await renderScreen(<CheckoutVersion onStore={(version) => stored.push(version)} />);
  const press = (action: string) => fireEvent.press(screen.getByText(`${action} Custom Checkout Version`));
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Checkout version"), text);
  await press("Enable");
  expect(stored).toEqual([]);
  await type("abc");
  await press("Enable");
  await type("def");
  await press("Update");
  await press("Disable");
  await press("Enable");
  expect(stored).toEqual(["abc", "def", "", "def"]);
});

test("staff of a public build can't lock themselves out, and a filter without flags can be taken back", async () => {
  await renderScreen(<FeatureFlagsScreen />);
  await fireEvent.changeText(await screen.findByLabelText("Search for flag name.."), "tools internal");
  const flip = async (isOn: boolean) =>
    fireEvent(await screen.findByRole("switch", { name: "internal_tools" }), "valueChange", isOn);
  await flip(true);
  expect(storedOverrides.peek()).toEqual({ [FeatureFlag.InternalTools]: true });

  build.isPublicFacingApp.mockReturnValue(true);
  await flip(false);
  expect(storedOverrides.peek()).toEqual({ [FeatureFlag.InternalTools]: true });

  await fireEvent.press(screen.getByText("Overridden: 1"));
  await act(async () => setFeatureFlagOverride(FeatureFlag.InternalTools, null));
  build.isPublicFacingApp.mockReturnValue(false);
  await fireEvent.press(await screen.findByText("Overridden: 0"));
  expect(await screen.findByText("internal_tools")).toBeOnTheScreen();
});

test("what is deleted from the storage is gone from the running app, and doesn't come back", async () => {
  await keyValueStore.setItem("unreadable", "x");
  setPersistedState<number[]>("visits", [1]);
  await waitFor(async () => expect(await keyValueStore.getItem("visits")).toBe("[1]"));
  const read = keyValueStore.getItem;
  jest
    .spyOn(keyValueStore, "getItem")
    .mockImplementation((key) => (key === "unreadable" ? Promise.reject(new Error("too large")) : read(key)));

  await renderScreen(<PersistentStorageScreen />);
  expect(await screen.findByText("unreadable: (can't be read)")).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText("Search for storage key name.."), "VISI");
  expect(await screen.findByText("visits: [1]")).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText("Delete storage key"));
  await waitFor(() => expect(screen.queryByText("visits: [1]")).toBeNull());

  setPersistedState<number[]>("visits", (visits) => [...(visits ?? []), 2]);
  await waitFor(async () => expect(await keyValueStore.getItem("visits")).toBe("[2]"));
});
