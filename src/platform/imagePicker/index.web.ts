import { ensurePermission } from "./ensurePermission";
import { frameOf } from "./frameOf";
import { type CameraOptions, cancelled, type Photo, type PhotoOptions } from "./types";

export async function pickPhoto(options: PhotoOptions = {}): Promise<Photo> {
  await ensurePermission("photos");
  return firstOf(await choose({}, options));
}

export async function pickPhotos(options: PhotoOptions = {}): Promise<Photo[]> {
  await ensurePermission("photos");
  return choose({ multiple: true }, options);
}

/** Phones' browsers open the camera, others the files. */
export async function takePhoto({ camera = "back", ...options }: CameraOptions = {}): Promise<Photo> {
  await ensurePermission("camera");
  return firstOf(await choose({ capture: camera === "front" ? "user" : "environment" }, options));
}

export async function filePart(
  { path, mime }: Pick<Photo, "path" | "mime">,
  name = "photo.jpg",
): Promise<Blob> {
  const content = await (await fetch(path)).blob();
  return new File([content], name, { type: mime });
}

/** A smaller copy of a photo that the browser holds. */
export const copyPhoto = async (path: string, options: PhotoOptions): Promise<Photo> =>
  toJpeg(await (await fetch(path)).blob(), options);

function firstOf([photo]: Photo[]) {
  if (!photo) throw cancelled();
  return photo;
}

async function choose(kind: { multiple?: boolean; capture?: string }, options: PhotoOptions) {
  const input = Object.assign(document.createElement("input"), { type: "file", accept: "image/*", ...kind });
  await new Promise<void>((resolve, reject) => {
    input.onchange = () => resolve();
    input.oncancel = () => reject(cancelled());
    input.click();
  });
  return Promise.all(Array.from(input.files ?? [], (file) => toJpeg(file, options)));
}

async function toJpeg(file: Blob, options: PhotoOptions): Promise<Photo> {
  const picture = await createImageBitmap(file);
  const { cut, size } = frameOf(picture, options);
  const canvas = Object.assign(document.createElement("canvas"), size);
  const context = canvas.getContext("2d");
  if (!context) throw new Error("The browser can't draw the photo");
  // A JPEG would have black where the picture is transparent.
  context.fillStyle = "white";
  context.fillRect(0, 0, size.width, size.height);
  context.drawImage(picture, cut.originX, cut.originY, cut.width, cut.height, 0, 0, size.width, size.height);
  picture.close();
  // As text it outlives the page, as a phone's file does: the app may show it again at its next start.
  const path = canvas.toDataURL("image/jpeg", 0.9);
  const data = path.slice(path.indexOf(",") + 1);
  return {
    path,
    mime: "image/jpeg",
    size: atob(data).length,
    ...size,
    data: options.withData ? data : undefined,
  };
}
