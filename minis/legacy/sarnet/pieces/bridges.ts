// What the page asks of the phone, by ids that it knows from the start.
import { minisFetch } from "@app/minis-legacy-sdk";
import {
  canOpenURL,
  filePart,
  openURL,
  type Photo,
  type PhotoOptions,
  pickPhoto,
  pickPhotos,
  takePhoto,
} from "@app/minis-sdk";
import { promiseRemoteCallback } from "../tree/promiseRemoteCallback";
import type { CallbackId, Session } from "../tree/session";

interface PickerRequest {
  method: string;
  callbackId: CallbackId;
  args: { options?: PhotoOptions & { multiple?: boolean }; widgetId: string; url: string };
}

/** The page gets the addresses of the photos that have arrived. `onLost` hears of those that haven't. */
export function registerNativeImagePicker(
  { callbacks, remoteCallback }: Session,
  onLost: (count: number) => void,
) {
  callbacks.registerById("proxy-native-image-picker", ({ method, callbackId, args }: PickerRequest) => {
    if (method !== "openCamera" && method !== "openPicker") return;
    void promiseRemoteCallback(remoteCallback, callbackId, async () => {
      const { multiple, ...options } = args.options ?? {};
      const pick = method === "openCamera" ? takePhoto : pickPhoto;
      const photos = multiple && method === "openPicker" ? await pickPhotos(options) : [await pick(options)];
      const urls: string[] = [];
      for (const photo of photos) {
        const url = await upload(photo, args);
        if (url) urls.push(url);
      }
      if (urls.length < photos.length) onLost(photos.length - urls.length);
      return urls;
    });
  });
}

/** Nothing for one that hasn't arrived. */
async function upload(photo: Photo, { url, widgetId }: PickerRequest["args"]): Promise<string | undefined> {
  try {
    const form = new FormData();
    form.append("image", await filePart(photo, "file"));
    const address = `${url}/widgets/${encodeURIComponent(widgetId)}/upload-mini`;
    const response = await minisFetch(address, { method: "POST", body: form });
    return response.ok ? (await response.json()).url : undefined;
  } catch {
    return undefined;
  }
}

interface LinkingRequest {
  method: string;
  url: string;
  callbackId: CallbackId;
}

export function registerLinking({ callbacks, remoteCallback }: Session) {
  callbacks.registerById("proxy-native-linking", ({ method, url, callbackId }: LinkingRequest) => {
    if (method === "openURL") void promiseRemoteCallback(remoteCallback, callbackId, () => openURL(url));
    if (method === "canOpenURL")
      void promiseRemoteCallback(remoteCallback, callbackId, () => canOpenURL(url));
  });
}
