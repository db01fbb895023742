import { EventTypeIdentifier } from "../envelope/messages";
import type { ProtoEnvelope } from "./types";

export function updateSentAtInEnvelopes(envelopes: ProtoEnvelope[]): ProtoEnvelope[] {
  const sentAt = new Date().toISOString();
  return envelopes.map((envelope) => {
    const { client } = envelope;
    if (!client?.message) return envelope;
    return { ...envelope, client: { ...client, message: { ...client.message, sentAt } } };
  });
}

export const serializeToJson = (envelopes: ProtoEnvelope[]) => JSON.stringify(envelopes);

/** What identifies an envelope in a log. */
export const getClientMessageAsString = ({ client, payload }: ProtoEnvelope) =>
  `${payload[EventTypeIdentifier]} ${client?.message?.id ?? ""}`;
