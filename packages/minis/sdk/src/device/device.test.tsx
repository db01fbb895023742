/*
 * Runs the device hooks inside a rendered mini, with doubles for the phone's pickers, permissions
 * and share sheet. A small component hands the hooks' functions out to the tests, which call them
 * as a button would, answer the consent sheet on the screen, and compare both the outcome and the
 * reports that the app received, in their order.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { pickPhoto, takePhoto } from "@/platform/imagePicker";
import { checkPermission } from "@/platform/imagePicker/permissions";
import { IMAGE_PICKER_ERROR_CODE } from "@/platform/imagePicker/types";
import { share as openShareSheet } from "@/platform/share";
import { renderMini } from "@/testing/renderMini";
import { useImagePicker, useShare } from "./index";

// Jest lifts these calls above the imports, so the hooks get the doubles too.
jest.mock("@/platform/imagePicker");
jest.mock("@/platform/imagePicker/permissions");
jest.mock("@/platform/share");

const photo = { path: "file:///photo.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3 };
const cancelled = Object.assign(new Error("User cancelled image selection"), {
  code: IMAGE_PICKER_ERROR_CODE.PICKER_CANCELLED_ERROR,
});

beforeEach(() => {
  // The reset also drops calls and rejections of the test before.
  jest.mocked(pickPhoto).mockReset().mockResolvedValue(photo);
  jest.mocked(takePhoto).mockReset().mockResolvedValue(photo);
  // With "denied" the sheet shows its hint about the next step.
  jest.mocked(checkPermission).mockResolvedValue("denied");
});

let picker: ReturnType<typeof useImagePicker>;
let share: ReturnType<typeof useShare>["share"];

async function openMini(options: Parameters<typeof renderMini>[1] = {}) {
  function Caller() {
    // Assigned on each render, so tests call the latest functions.
    picker = useImagePicker();
    ({ share } = useShare());
    return null;
  }
  // The options come last and win, even with `miniName: undefined`, which takes the name away.
  const { calls } = await renderMini(<Caller />, {
    miniName: "Prismora",
    permissions: ["CAMERA", "GALLERY"],
    ...options,
  });
  /** What the app was told, such as "camera_error cancel". */
  const reports = () =>
    calls
      .filter(({ action }) => action === "reportInteraction")
      .map(({ parameters }) => {
        const { interactionType, interactionValue } = parameters as Record<string, string>;
        // Reports without a value, such as "camera_open", get no trailing space.
        return [interactionType, interactionValue].filter(Boolean).join(" ");
      });
  return { reports };
}

/** Runs what a button does until the shopper is asked something. Gives what comes of it. */
async function press(open: () => Promise<unknown>) {
  let outcome: Promise<unknown> | undefined;
  await act(async () => {
    // A rejection becomes a plain value, so it can't go unhandled while the sheet is still open.
    outcome = open().catch((error) => error);
    // Lets the stored answer and the permission check come in, after which the sheet is up.
    await new Promise(setImmediate);
  });
  // Wrapped in an object, because an async function that returned the promise itself would wait
  // for it, and the sheet would never be answered.
  return { outcome };
}

test("two presses ask once and open one camera, and who has allowed it isn't asked again", async () => {
  const { reports } = await openMini();
  const open = () => picker.openCamera({ camera: "front" });
  // Both calls start before any answer, and share one sheet, one photo and one set of reports.
  const { outcome } = await press(() => Promise.all([open(), open()]));
  screen.getByText("Prismora would like to access the camera");
  screen.getByText(/^To allow Prismora access to your camera, .* in the next step\.$/);
  await userEvent.press(screen.getByRole("button", { name: "Allow access" }));
  expect(await outcome).toEqual([photo, photo]);
  expect(jest.mocked(takePhoto).mock.calls).toEqual([[expect.objectContaining({ camera: "front" })]]);
  // The consent is stored as "granted" by now, so the camera opens without a sheet.
  await picker.openCamera();
  expect(screen.queryByText("Allow access")).toBeNull();
  expect(reports()).toEqual([
    "camera_open",
    "consent_granted camera_consent",
    "camera_success",
    "camera_open",
    "camera_success",
  ]);
});

test("a closed sheet opens no picker, and the next press asks again", async () => {
  const { reports } = await openMini({ miniName: undefined });
  for (const status of ["blocked", "limited"] as const) {
    jest.mocked(checkPermission).mockResolvedValue(status);
    const { outcome } = await press(picker.openPicker);
    screen.getByText("This Mini would like to access your camera roll");
    // The hint appears for "blocked" and is missing for "limited", where the phone already gives
    // some access.
    expect(Boolean(screen.queryByText(/^To allow this Mini .* in the Tovo app settings\.$/))).toBe(
      status === "blocked",
    );
    await userEvent.press(screen.getByRole("button", { name: "Close" }));
    // Closing resolves the consent as dismissed, which the picker turns into this error.
    expect(await outcome).toEqual(new Error("Camera roll consent not granted"));
  }
  expect(pickPhoto).not.toHaveBeenCalled();
  const once = ["image_picker_open", "consent_dismissed photo_library_consent", "image_picker_error error"];
  // A stored "dismissed" isn't "granted", so the second round asks and reports just like the
  // first.
  expect(reports()).toEqual([...once, ...once]);
});

/**
 * Answers "granted" whatever the key, so these tests meet no sheet.
 */
const allowed = { getInternalPersistedItem: async () => ({ ok: true, data: "granted" }) as const };

// The code for the library's permission counts as a plain error when it comes from the camera.
test.each([
  ["cancel", cancelled],
  ["permission_denied", Object.assign(new Error("No"), { code: "E_NO_CAMERA_PERMISSION" })],
  ["error", Object.assign(new Error("No"), { code: "E_NO_LIBRARY_PERMISSION" })],
])("a camera without a photo is told as %s, and the mini gets its error", async (value, error) => {
  jest.mocked(takePhoto).mockRejectedValue(error);
  const { reports } = await openMini({ actions: allowed });
  // `toBe` asks for the very same error object, not a wrapped one.
  await expect(picker.openCamera()).rejects.toBe(error);
  expect(reports()).toEqual(["camera_open", `camera_error ${value}`]);
});

test("a device that the manifest doesn't name stays closed", async () => {
  const { reports } = await openMini({ actions: allowed, permissions: ["CAMERA"] });
  await expect(picker.openPicker()).rejects.toThrow("The `GALLERY` permission is required");
  // The refusal comes before the first report, and the stored consent doesn't help.
  expect(reports()).toEqual([]);
  expect(await picker.openCamera()).toBe(photo);
});

// Only "dismissed" counts as not shared, so "unknown" is a success.
test.each([
  ["unknown", true, "share_success"],
  ["dismissed", false, "share_cancel"],
] as const)("a share sheet that ends as %s", async (ending, isShared, report) => {
  jest.mocked(openShareSheet).mockResolvedValue(ending);
  const { reports } = await openMini();
  expect(await share({ message: "Look" })).toBe(isShared);
  // The first report goes out before the sheet opens, the second once it has ended.
  expect(reports()).toEqual(["share", report]);
});
