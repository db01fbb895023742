// What users have talked about with the shopping assistant.
import { randomUUID } from "node:crypto";
import { type Answer, answerTo, type QuestionContext } from "./assistant.mts";
import { type User, users } from "./sessions.mts";
import { userHistory } from "./state.mts";

type Message = { id: string; question: string; answer: Answer };
type Feedback = { id: string; agentMessageId: string };

export type Conversation = {
  /** Global. Whoever knows it may read the conversation and go on with it. */
  id: string;
  title: string | null;
  lastMessageSentAt: string;
  lastUpdatedAt: string;
  /** Without any it was opened, and nothing asked. */
  messages: Message[];
  productFeedbacks: Feedback[];
  conversationRatings: { id: string; approvalStatus: string }[];
};

const HOUR = 3_600_000;

/** The newest first. */
const samples: [hoursAgo: number, title: string | null][] = [
  [5, "A coat for rainy days"],
  [9, "A lamp for the hall"],
  [26, "Boots that can be resoled"],
  [49, null],
  [
    75,
    "Something for a friend who has everything, likes cooking, hates clutter and turns forty in two weeks",
  ],
  [100, "A rug for the kitchen"],
  [150, "Mugs without a handle"],
  [220, "Linen sheets"],
  [300, "A bag for the weekend"],
  [420, "Candles that smell of nothing"],
  [700, "Wool socks"],
  [1500, "A chair for the balcony"],
  [4000, "Gifts for new parents"],
  [9000, "A scarf like the old one"],
];

const globalId = (id: string) => (id.startsWith("gid://") ? id : `gid://corvane/AgentConversation/${id}`);

const started = (id: string, title: string | null, time = new Date().toISOString()): Conversation => ({
  id: globalId(id),
  title,
  lastMessageSentAt: time,
  lastUpdatedAt: time,
  messages: [],
  productFeedbacks: [],
  conversationRatings: [],
});

function sampleConversation(user: User, [hoursAgo, title]: (typeof samples)[number], index: number) {
  const time = new Date(Date.now() - hoursAgo * HOUR).toISOString();
  const conversation = started(`${user.id}-${index}`, title, time);
  const question = title ?? "What would you give your neighbor?";
  conversation.messages.push({ id: `${user.id}-${index}-1`, question, answer: answerTo(question, {}, user) });
  return conversation;
}

const history = userHistory("conversations", (user: User): Conversation[] =>
  user.email ? samples.map((sample, index) => sampleConversation(user, sample, index)) : [],
);

/** Those in which something was said, the last one first. */
export const conversationsOf = (user: User) =>
  history(user)
    .filter(({ messages }) => messages.length > 0)
    .sort((a, b) => b.lastMessageSentAt.localeCompare(a.lastMessageSentAt));

export const conversationById = (user: User, id: string) =>
  history(user).find((conversation) => conversation.id === globalId(id));

/** The agent's page knows a guest by the conversation alone. */
export function findConversation(id: string) {
  for (const user of users().values()) {
    const conversation = conversationById(user, id);
    if (conversation) return { user, conversation };
  }
  return undefined;
}

export function createConversation(user: User) {
  const conversation = started(randomUUID(), null);
  history(user).push(conversation);
  return conversation;
}

export function deleteConversation(user: User, id: string) {
  const all = history(user);
  const index = all.findIndex((conversation) => conversation.id === globalId(id));
  return index < 0 ? undefined : all.splice(index, 1)[0]?.id;
}

export function ask(user: User, conversation: Conversation, question: string, context?: QuestionContext) {
  const message = { id: randomUUID(), question, answer: answerTo(question, context, user) };
  const time = new Date().toISOString();
  conversation.messages.push(message);
  conversation.title ??= question.length > 60 ? `${question.slice(0, 59)}…` : question;
  Object.assign(conversation, { lastMessageSentAt: time, lastUpdatedAt: time });
  return message;
}

/** Of the products that were last shown. */
export function recentImagesOf({ messages }: Conversation) {
  const shown = messages.flatMap(({ answer }) => answer.products).reverse();
  return shown.slice(0, 3).flatMap(({ images }) => images[0] ?? []);
}
