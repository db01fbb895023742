import { ImageManipulator } from "expo-image-manipulator";
import * as picker from "expo-image-picker";
import { pickPhoto, pickPhotos, takePhoto } from ".";
import { frameOf } from "./frameOf";

jest.mock("expo-image-picker");
jest.mock("expo-image-manipulator", () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: "jpeg" },
}));
jest.mock("@/platform/device", () => ({ platform: "android", isRealDevice: true }));

const permission = (granted: boolean, canAskAgain = true) => ({ granted, canAskAgain }) as never;
const picked = (...uris: string[]) =>
  ({ canceled: false, assets: uris.map((uri) => ({ uri, width: 4000, height: 3000 })) }) as never;

beforeEach(() => {
  jest.mocked(picker.requestCameraPermissionsAsync).mockResolvedValue(permission(true));
  jest.mocked(picker.requestMediaLibraryPermissionsAsync).mockResolvedValue(permission(true));
  // The phone's editor: a picture knows its size, and is saved under its address.
  jest.mocked(ImageManipulator.manipulate).mockImplementation((source) => {
    const { uri, ...size } =
      typeof source === "string" ? { uri: source, width: 4000, height: 3000 } : (source as never);
    const picture = { uri, ...(size as { width: number; height: number }) };
    const context = {
      crop: ({ width, height }: typeof picture) => Object.assign(picture, { width, height }) && context,
      resize: (wanted: object) => Object.assign(picture, wanted) && context,
      renderAsync: async () => ({ ...picture, saveAsync: async () => ({ ...picture, uri: `${uri}.jpg` }) }),
    };
    return context as never;
  });
});

test("photos come as JPEGs of the size asked for, in the order chosen", async () => {
  jest.mocked(picker.launchImageLibraryAsync).mockResolvedValue(picked("file:///a.heic", "file:///b.png"));
  expect(await pickPhotos({ longestSide: 1000 })).toMatchObject([
    { path: "file:///a.heic.jpg", mime: "image/jpeg", width: 1000, height: 750 },
    { path: "file:///b.png.jpg", mime: "image/jpeg", width: 1000, height: 750 },
  ]);
});

test.each([
  ["a photo", { width: 4000, height: 3000 }, { longestSide: 2000 }, [0, 0, 4000, 3000], [2000, 1500]],
  [
    "a square of it",
    { width: 3000, height: 4001 },
    { crop: "square", longestSide: 700 },
    [0, 500, 3000, 3000],
    [700, 700],
  ],
  [
    "a small one",
    { width: 300, height: 200 },
    { crop: "circle", longestSide: 700 },
    [50, 0, 200, 200],
    [200, 200],
  ],
] as const)("%s keeps its middle and is never enlarged", (_, photo, options, cut, size) => {
  const frame = frameOf(photo, options);
  expect(Object.values(frame.cut)).toEqual(cut);
  expect(Object.values(frame.size)).toEqual(size);
});

const fault = new Error("No such activity");
test.each([
  ["the photos are closed", pickPhoto, () => ({ canceled: true, assets: null }), "E_PICKER_CANCELLED"],
  ["the photos don't open", pickPhoto, () => Promise.reject(fault), "E_FAILED_TO_SHOW_PICKER"],
  ["the camera doesn't open", takePhoto, () => Promise.reject(fault), "E_FAILED_TO_OPEN_CAMERA"],
])("when %s, a code says so", async (_, ask, answer, code) => {
  for (const launch of [picker.launchImageLibraryAsync, picker.launchCameraAsync]) {
    jest.mocked(launch).mockImplementation(async () => answer() as never);
  }
  await expect(ask()).rejects.toMatchObject({ code });
});

test("without permission nothing opens", async () => {
  jest.mocked(picker.launchCameraAsync).mockReset();
  jest.mocked(picker.requestCameraPermissionsAsync).mockResolvedValue(permission(false));
  jest.mocked(picker.requestMediaLibraryPermissionsAsync).mockResolvedValue(permission(false, false));
  await expect(takePhoto()).rejects.toMatchObject({ code: "E_NO_CAMERA_PERMISSION" });
  await expect(pickPhoto()).rejects.toMatchObject({ code: "E_NO_LIBRARY_PERMISSION" });
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();
});
