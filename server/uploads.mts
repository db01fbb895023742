// Pictures that users hand over, each to a place of its own.
import { randomUUID } from "node:crypto";
import type { User } from "./sessions.mts";
import { runState, userState } from "./state.mts";

export type Upload = {
  id: string;
  mimeType: string;
  /** Only with it the place takes something. */
  key: string;
  /** What came; a function, since all other state can be read as text. */
  content?: () => Buffer<ArrayBuffer>;
  completedAt?: number;
};

/** The server is busy with a picture for so long. */
const PROCESSING = 3000;

const uploads = runState("uploads", () => new Map<string, Upload>());

export function createUpload(mimeType: string) {
  const upload: Upload = { id: randomUUID(), mimeType, key: randomUUID() };
  uploads().set(upload.id, upload);
  return upload;
}

export const findUpload = (id: string) => uploads().get(id);

export const addressOf = ({ id }: Upload) => `/uploads/${id}`;

const isReady = ({ completedAt }: Upload) =>
  completedAt !== undefined && Date.now() - completedAt >= PROCESSING;

const imageOf = (upload: Upload | undefined) =>
  upload && isReady(upload) ? { url: addressOf(upload), sensitive: false, width: null, height: null } : null;

export const userImageOf = (upload: Upload) => ({
  __typename: "UserImage",
  id: upload.id,
  fileStatus: isReady(upload) ? "READY" : "PROCESSING",
  image: imageOf(upload),
});

/** The newest last. */
const photosOf = userState("photos", (_: User): Upload[] => []);

export const setPhoto = (user: User, upload: Upload) => void photosOf(user).push(upload);

/** The user's photo. Until a new one is ready, the picture is still the one before. */
export function avatarOf(user: User) {
  const photos = photosOf(user);
  const newest = photos.at(-1);
  return newest ? { ...userImageOf(newest), image: imageOf(photos.findLast(isReady)) } : null;
}
