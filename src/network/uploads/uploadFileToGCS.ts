import { bugsnag } from "@/core/crash/bugsnag";
import { filePart } from "@/platform/imagePicker";
import type { Photo } from "@/platform/imagePicker/types";
import type { StagedUploadsCreateMutation } from "./stagedUploads.generated";
import { reportUserImageError, UserImageError } from "./UserImageError";

export type StagedTarget = NonNullable<
  NonNullable<StagedUploadsCreateMutation["stagedUploadsCreate"]>["stagedTargets"]
>[number];

/** Posts a photo to the place that the server has made for it. Never fails; the error says that it isn't there. */
export async function uploadFileToGCS(
  photo: Pick<Photo, "path" | "mime">,
  { url, parameters }: StagedTarget,
): Promise<{ data?: Response; error?: Error }> {
  try {
    const form = new FormData();
    for (const { name, value } of parameters) form.append(name, value);
    // The storage ignores what follows the file.
    form.append("file", await filePart(photo));
    const response = await fetch(url, { method: "POST", body: form });
    const { status } = response;
    if (status === 200 || status === 204) return { data: response };

    const body = await response.text();
    bugsnag.error(new UserImageError("File couldn't be uploaded to GCS"), (report) =>
      report.addMetadata("Response", { status, headers: Object.fromEntries(response.headers), body }),
    );
    return { data: response, error: new UserImageError(`Error uploading file. Status: ${status}`) };
  } catch (error) {
    return { error: reportUserImageError("Error uploading file", error) };
  }
}
