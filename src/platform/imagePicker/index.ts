import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker";
import { platform } from "@/platform/device";
import { ensurePermission } from "./ensurePermission";
import { frameOf } from "./frameOf";
import {
  type CameraOptions,
  cancelled,
  IMAGE_PICKER_ERROR_CODE,
  ImagePickerError,
  type ImagePickerErrorCode,
  type Photo,
  type PhotoOptions,
} from "./types";

/** Lets the user choose one of their photos. Fails with an `ImagePickerError` when there is none. */
export async function pickPhoto(options: PhotoOptions = {}): Promise<Photo> {
  const [photo] = await pickFromLibrary(options, editing(options));
  if (!photo) throw cancelled();
  return photo;
}

/** The same for several at once. */
export const pickPhotos = (options: PhotoOptions = {}): Promise<Photo[]> =>
  pickFromLibrary(options, { allowsMultipleSelection: true, orderedSelection: true });

/** Lets the user take a photo. Fails with an `ImagePickerError` when there is none. */
export async function takePhoto({ camera = "back", ...options }: CameraOptions = {}): Promise<Photo> {
  await ensurePermission("camera");
  const launch = () => launchCameraAsync({ ...editing(options), cameraType: CameraType[camera] });
  const [photo] = await photosOf(
    launch,
    options,
    IMAGE_PICKER_ERROR_CODE.FAILED_TO_OPEN_CAMERA_ANDROID_ERROR,
  );
  if (!photo) throw cancelled();
  return photo;
}

/** A photo as a form's file. The form's sender leaves the content type to `fetch`, which knows the boundary. */
export async function filePart(
  { path, mime }: Pick<Photo, "path" | "mime">,
  name = path.startsWith("data:") ? "photo" : path.slice(path.lastIndexOf("/") + 1),
): Promise<Blob> {
  const size = path.startsWith("data:") ? (await contentOf(path)).length : new File(path).size;
  // All that the phone's `fetch` asks of one, and its size. It knows no `{ uri }`.
  return { name, size, type: mime, bytes: () => contentOf(path) } as unknown as Blob;
}

async function contentOf(path: string) {
  if (!path.startsWith("data:")) return new File(path).bytes();
  return Uint8Array.from(atob(path.slice(path.indexOf(",") + 1)), (letter) => letter.charCodeAt(0));
}

const editing = ({ crop }: PhotoOptions): ImagePickerOptions => ({
  allowsEditing: crop !== undefined,
  aspect: [1, 1],
  shape: crop === "circle" ? "oval" : "rectangle",
});

async function pickFromLibrary(options: PhotoOptions, more: ImagePickerOptions) {
  await ensurePermission("photos");
  const launch = () => launchImageLibraryAsync({ mediaTypes: "images", ...more });
  return photosOf(launch, options, IMAGE_PICKER_ERROR_CODE.FAILED_TO_SHOW_PICKER_ANDROID_ERROR);
}

async function photosOf(
  launch: () => Promise<ImagePickerResult>,
  options: PhotoOptions,
  androidCode: ImagePickerErrorCode,
) {
  const { assets } = await launch().catch((error: Error) => {
    throw platform === "android" ? new ImagePickerError(androidCode, error.message, error) : error;
  });
  if (!assets?.length) throw cancelled();
  const photos: Photo[] = [];
  // One after the other: a decoded photo can take 200 MB.
  for (const asset of assets) photos.push(await toJpeg(asset, options));
  return photos;
}

/** A smaller copy of a photo that the phone holds. */
export const copyPhoto = (path: string, options: PhotoOptions): Promise<Photo> =>
  toJpeg({ uri: path, width: 1, height: 1 }, options);

async function toJpeg({ uri, width, height }: ImagePickerAsset, options: PhotoOptions): Promise<Photo> {
  const { crop, longestSide = 0, withData = false } = options;
  // Of a square, its short side counts. The picker may not know the size.
  const ratio = crop ? Math.max(width, height) / Math.min(width, height) : 1;
  const limit = Math.ceil(longestSide * ratio) || undefined;
  const loaded = await ImageManipulator.manipulate(uri, { maxWidth: limit, maxHeight: limit }).renderAsync();
  const { cut, size } = frameOf(loaded, options);
  const picture = await ImageManipulator.manipulate(loaded).crop(cut).resize(size).renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: withData });
  return {
    path: saved.uri,
    mime: "image/jpeg",
    size: new File(saved.uri).size,
    width: saved.width,
    height: saved.height,
    data: saved.base64,
  };
}
