// Faces for whoever doesn't show their own. The names are those that the try-on's avatars have.
import { pictureFile } from "./samples/pictures.mts";

const files: Record<string, string> = {
  amara: "1f469-1f3ff-200d-1f9b1",
  ben: "1f468-1f3fc-200d-1f9b0",
  clara: "1f469-1f3fb",
  dan: "1f468-1f3fd",
  emma: "1f469-1f3fd",
  femi: "1f468-1f3ff",
  grace: "1f469-1f3fc-200d-1f9b3",
  hiro: "1f468-1f3fb-200d-1f9b1",
};

/** `name` comes from outside. */
export const faceNamed = (name: string) =>
  Object.hasOwn(files, name) ? pictureFile(files[name] as string) : undefined;
