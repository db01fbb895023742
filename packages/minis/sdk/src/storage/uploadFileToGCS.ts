import type { UploadTarget } from "@app/minis-platform";
import { filePart } from "@/platform/imagePicker";

export interface ImageToUpload {
  /** The address of a file on the phone. */
  uri: string;
  mimeType: string;
  /** In bytes. */
  fileSize: number;
}

const FAILED = "Failed to upload image";

/** Posts a picture to the place that the server has named for it. */
export async function uploadFileToGCS(
  { uri, mimeType }: Pick<ImageToUpload, "uri" | "mimeType">,
  { url, parameters }: Pick<UploadTarget, "url" | "parameters">,
): Promise<{ error?: string }> {
  const form = new FormData();
  for (const { name, value } of parameters) form.append(name, value);
  form.append("file", await filePart({ path: uri, mime: mimeType }));
  const response = await fetch(url, { method: "POST", body: form });
  if (response.ok) return {};
  console.log(FAILED, await response.text());
  return { error: FAILED };
}
