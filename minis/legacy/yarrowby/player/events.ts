import type { ChatError } from "../state/errors";

export interface ChatMessage {
  /** Unique; `parseTimeToken` reads it. */
  timetoken: string;
  displayName: string;
  isChannelOwner: boolean;
  text: string;
}

export interface Question {
  text: string;
  answers: readonly { id: string; text: string }[];
  /** Null for as many as the viewer likes. */
  maxVotesAllowed?: number | null;
}

/** What the player's page tells, by the event's name. Any field can be missing. */
interface EventPayloads {
  init: { aspectRatio: string };
  "channel:channelUpdated": { aspectRatio: string; broadcastTitle: string; status: string };
  "channel:error": { error: { errorCode?: number } };
  "video:playingChange": { isPlaying: boolean; alreadyPlayed: boolean };
  "video:timeChange": { currentTime: number; duration: number };
  "video:error": { error: unknown };
  "commerce:saleActiveState": { saleActive: boolean; featuredProductId: string; activeSaleId: string };
  "commerce:saleProducts": { saleProducts: readonly { decodedId: string }[] };
  "commerce:discountCode": { discountCode: string; discountType: string };
  "chat:messages": { messages: readonly ChatMessage[] };
  "chat:displayName": { displayName: string };
  "chat:writeReady": { ready: boolean };
  "chat:availability": { enabled: boolean; hidden: boolean };
  "chat:error": { error: ChatError };
  "voting:activeQuestionChange": { activeQuestion: Question | null };
}

export type YarrowbyEvent = {
  [Name in keyof EventPayloads]: { name: Name; payload: Partial<EventPayloads[Name]> };
}[keyof EventPayloads];

/** Nothing for what is no event, such as an action that the page's window has heard and passed on. */
export function parseEvent(message: string): YarrowbyEvent | undefined {
  let event: { name?: unknown; payload?: unknown } | null;
  try {
    event = JSON.parse(message);
  } catch {
    return undefined;
  }
  if (!event || typeof event !== "object" || !event.name || typeof event.name !== "string") return undefined;
  if (event.payload === undefined) return undefined;
  // Some events have nothing to tell.
  return { name: event.name, payload: event.payload ?? {} } as YarrowbyEvent;
}

/** Width by height of a text such as "16:9". Nothing for another one. */
export function parseAspectRatio(text: string) {
  const [, width, height] = /^(\d+):(\d+)$/.exec(text) ?? [];
  return Number(height) > 0 ? Number(width) / Number(height) : undefined;
}
