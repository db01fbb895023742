import type { ApolloClient } from "@apollo/client";
import { type StagedUploadInput, StagedUploadResource } from "@app/schema";
import { graphQLErrorsOf } from "@/network/errors";
import type { Photo } from "@/platform/imagePicker/types";
import {
  StagedUploadsCompleteDocument,
  type StagedUploadsCompleteMutation,
  StagedUploadsCreateDocument,
} from "./stagedUploads.generated";
import { UserImageError } from "./UserImageError";
import { type StagedTarget, uploadFileToGCS } from "./uploadFileToGCS";

type UploadedFile = NonNullable<
  NonNullable<StagedUploadsCompleteMutation["stagedUploadsComplete"]>["files"]
>[number];

const resource = StagedUploadResource.IMAGE;

/** Why a mutation has not done what it was asked for, in the words that tell most. */
export function failureOf(
  error: unknown,
  userErrors: readonly { message: string }[] | undefined,
  otherwise: string,
): Error {
  const said = graphQLErrorsOf(error)[0] ?? userErrors?.[0];
  if (said) return new Error(said.message, { cause: error });
  return error instanceof Error ? error : new UserImageError(otherwise);
}

/** Asks for a place for each picture, in their order. Never fails. */
export async function createStagedUploads(
  client: ApolloClient,
  files: Pick<StagedUploadInput, "fileSize" | "mimeType">[],
): Promise<{ targets: StagedTarget[]; error?: undefined } | { targets?: undefined; error: Error }> {
  const { data, error } = await client
    .mutate({
      mutation: StagedUploadsCreateDocument,
      variables: { input: files.map(({ fileSize, mimeType }) => ({ fileSize, mimeType, resource })) },
    })
    .catch((failure) => ({ data: undefined, error: failure }));
  const { stagedTargets, userErrors } = data?.stagedUploadsCreate ?? {};
  if (stagedTargets?.length && !error && !userErrors?.length) return { targets: stagedTargets };
  return { error: failureOf(error, userErrors, "Server did not return staged targets") };
}

/** Tells the server that the pictures are there. Asked again, it says how far it is with them. Never fails. */
export async function completeStagedUploads(
  client: ApolloClient,
  resourceUrls: string[],
): Promise<{ files: UploadedFile[]; error?: undefined } | { files?: undefined; error: Error }> {
  const { data, error } = await client
    .mutate({
      mutation: StagedUploadsCompleteDocument,
      variables: { input: resourceUrls.map((resourceUrl) => ({ resource, resourceUrl })) },
    })
    .catch((failure) => ({ data: undefined, error: failure }));
  const { files, userErrors } = data?.stagedUploadsComplete ?? {};
  if (data?.stagedUploadsComplete && !error && !userErrors?.length) return { files: files ?? [] };
  return { error: failureOf(error, userErrors, "Server did not return stagedUploadsComplete") };
}

/** Hands a photo over to the server. Never fails. */
export async function uploadPhoto(
  client: ApolloClient,
  photo: Photo,
): Promise<{ files?: UploadedFile[]; error?: Error }> {
  const staged = await createStagedUploads(client, [{ fileSize: photo.size, mimeType: photo.mime }]);
  const target = staged.targets?.[0];
  if (!target) return { error: staged.error };
  const { error } = await uploadFileToGCS(photo, target);
  return error ? { error } : completeStagedUploads(client, [target.resourceUrl]);
}
