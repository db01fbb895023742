// The page on the app's web site where the shopping agent answers, and the same assistant as a chat of the app's own.
import { setTimeout as pause } from "node:timers/promises";
import { answerTo, type QuestionContext } from "../assistant.mts";
import { addToCart, cartOfStore, isRefusal } from "../carts.mts";
import { ask, type Conversation, createConversation, findConversation } from "../conversations.mts";
import { html } from "../html.mts";
import { APP_COOKIE, redeemTicket, shopperOf } from "../paySession.mts";
import type { Routes } from "../routes.mts";
import { agentPage } from "../samples/agentPage.mts";
import { type SampleProduct, variantById } from "../samples/catalogue.mts";
import { sessionOf } from "../sessions.mts";

type Question = { conversationId?: string; message: string; context?: QuestionContext };
type Message = Conversation["messages"][number];

/** Between two words of an answer, in milliseconds. */
const WORD = 25;

const routes: Routes = {
  "GET /accounts/session/transfer": ({ url }) =>
    redeemTicket(url.searchParams.get("ticket") ?? "", APP_COOKIE),

  "GET /frame/thread": ({ request }) =>
    html(agentPage({ name: shopperOf(request, APP_COOKIE)?.firstName ?? undefined })),

  "GET /frame/thread/messages/*": ({ rest, url }) => {
    const found = findConversation(rest);
    if (!found) return new Response("This conversation is no longer there.", { status: 404 });
    const { id, title, messages } = found.conversation;
    return Response.json({ id, title, messages: messages.map((message) => shown(message, url.origin)) });
  },

  /** The answer comes word by word, each line a piece of JSON; the last one has what is shown below the text. */
  "POST /frame/thread/messages": async ({ request, url }) => {
    const { conversationId = "", message, context } = (await request.json()) as Question;
    const known = findConversation(conversationId);
    const user = known?.user ?? shopperOf(request, APP_COOKIE);
    if (!user) return new Response("Who asks?", { status: 401 });
    if (/\bfail/i.test(message)) return new Response("The agent can't answer now.", { status: 503 });
    const conversation = known?.conversation ?? createConversation(user);
    const answered = ask(user, conversation, message, context);
    const { id, title } = conversation;
    return streamOf(request.signal, async function* () {
      yield `${JSON.stringify({ id, title })}\n`;
      for (const word of answered.answer.text.split(/(?<= )/)) {
        await pause(/\bslow/i.test(message) ? WORD * 20 : WORD);
        yield `${JSON.stringify({ word })}\n`;
      }
      yield `${JSON.stringify({ message: shown(answered, url.origin) })}\n`;
    });
  },

  /** The page puts it into the cart itself, and the app hears of it only afterwards. */
  "POST /frame/thread/cart": async ({ request }) => {
    const { conversationId, variantIds } = (await request.json()) as {
      conversationId: string;
      variantIds: string[];
    };
    const user = findConversation(conversationId)?.user;
    const rezeId = variantById(variantIds[0] ?? "")?.product.store.id;
    if (!user || !rezeId) return new Response("Nothing to buy", { status: 404 });
    for (const variantId of variantIds) {
      const answer = addToCart(user, {
        rezeId: variantById(variantId)?.product.store.id ?? "",
        variantId,
        quantity: 1,
      });
      if (isRefusal(answer)) return Response.json(answer, { status: 409 });
    }
    return Response.json({ cartId: cartOfStore(user, rezeId)?.id, rezeId });
  },

  /** One event, named by the question's topic. Some words bring a refusal, silence, or what the app can't read. */
  "POST /chat/message": async ({ request }) => {
    const user = sessionOf(request)?.user;
    if (!user) return new Response("The access token is missing or expired.", { status: 401 });
    const { message, topic, key } = (await request.json()) as { message: string; topic: string; key: string };
    const status = /\bbroken (500|503)\b/.exec(message)?.[1];
    if (status) return new Response("The assistant is away.", { status: Number(status) });
    const answer = answerTo(message, {}, user);
    const reply = {
      message: answer.text,
      user_key: key || user.publicId,
      product_ids: answer.products.map(({ id }) => id),
      ...(/\bnew kind\b/.test(message) && { survey: { stars: 5 } }),
    };
    const events = async function* () {
      yield ": hello\n\n";
      if (/\bnever\b/.test(message)) await pause(60_000, undefined, { signal: request.signal });
      await pause(WORD * 30);
      yield `event: ${topic}\ndata: ${JSON.stringify(reply)}\n\n`;
    };
    return streamOf(request.signal, events, "text/event-stream");
  },
};
export default routes;

function streamOf(signal: AbortSignal, pieces: () => AsyncGenerator<string>, type = "application/x-ndjson") {
  const encoder = new TextEncoder();
  const body = new ReadableStream<Uint8Array>({
    async start(controller) {
      try {
        for await (const piece of pieces()) {
          if (signal.aborted) break;
          controller.enqueue(encoder.encode(piece));
        }
        controller.close();
      } catch {
        // Whoever asked has left.
      }
    },
  });
  return new Response(body, {
    headers: { "content-type": `${type}; charset=utf-8`, "cache-control": "no-store" },
  });
}

const ofProduct = ({ id, title, price, images, variants, store }: SampleProduct, origin: string) => {
  const variant = variants.find(({ availableForSale }) => availableForSale) ?? variants[0];
  const picture = variant?.image ?? images[0];
  return {
    id,
    title,
    price: `$${price.amount}`,
    image: picture && new URL(picture.url, origin).href,
    variantId: variant?.id,
    store: { id: store.id, name: store.name },
  };
};

/** A message as the page draws it. */
const shown = ({ id, question, answer }: Message, origin: string) => ({
  id,
  question,
  text: answer.text,
  products: answer.products.map((product) => ofProduct(product, origin)),
  store: answer.store && { id: answer.store.id, name: answer.store.name },
  order: answer.order && { id: answer.order.id, number: answer.order.number },
  searchTerm: answer.searchTerm,
  sources: answer.sources,
});
