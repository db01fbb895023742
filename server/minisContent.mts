// What shoppers have made in minis. Who has its link can open it.
import { randomUUID } from "node:crypto";
import { runState } from "./state.mts";

export type MinisContent = {
  id: string;
  publicId: string;
  externalId: string | null;
  /** The handle of the mini that it was made in. */
  mini: string;
  title: string;
  description: string | null;
  imageUrl: string;
  productIds: string[] | null;
  visibility: string[];
};

const contents = runState("minisContent", (): MinisContent[] => []);

export function keepContent(content: Omit<MinisContent, "id" | "publicId">): MinisContent {
  const publicId = randomUUID();
  const kept = { id: `gid://tovoapp/MinisContent/${publicId}`, publicId, ...content };
  contents().push(kept);
  return kept;
}

export const contentByPublicId = (publicId: string) => contents().find((each) => each.publicId === publicId);

/** By the mini's own id for it. */
export const contentByExternalId = (mini: string, externalId: string) =>
  contents().find((each) => each.mini === mini && each.externalId === externalId);
