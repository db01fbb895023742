import { isGid } from "@/core/lib/globalIds";
import { createGIDString, extractModelIdFromGID } from "@/features/feed/ids";

/** Conversations are known by their global id. The agent's page also names them by its last part. */
export const toConversationGid = (id: string) =>
  isGid(id) ? id : createGIDString({ domain: "corvane", model: "AgentConversation", modelId: id });

/** Mutations about ratings take bare ids. Empty for a global id without a last part. */
export const toBareId = (id: string) => (isGid(id) ? (extractModelIdFromGID(id) ?? "") : id);
