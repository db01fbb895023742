// The shopping agent's page as the app shows it. What the page can't do itself it asks the app for, by messages.

const style = `
:root { --brand: #4b2fd6; --ink: #221a3a; --soft: #6a6478; --fill: #f3f1f8; }
* { box-sizing: border-box; }
html { background: #fff; color: var(--ink); font: 16px/1.45 system-ui, sans-serif; }
body { margin: 0 auto; max-width: 40rem; padding: .5rem 1.25rem 2rem; }
button { background: none; border: 0; color: inherit; cursor: pointer; font: inherit; padding: 0; text-align: left; }
button:focus-visible { border-radius: 8px; outline: 2px solid var(--brand); }
#empty { padding-top: 22vh; text-align: center; }
#empty h1 { font-size: 1.5rem; line-height: 1.25; margin: 0 0 .5rem; }
#empty p, .soft { color: var(--soft); margin: 0; }
.question { background: var(--brand); border-radius: 20px; color: #fff; margin: 1.25rem 0 1rem auto; max-width: 80%; overflow-wrap: anywhere; padding: .6rem 1rem; width: fit-content; }
.text { margin: 0 0 1rem; overflow-wrap: anywhere; }
.text:empty::after { animation: breathe 1s infinite alternate; color: var(--soft); content: "Looking around …"; }
@keyframes breathe { to { opacity: .35; } }
.product { border-top: 1px solid #e6e2f0; display: grid; gap: .25rem .75rem; grid-template-columns: 88px 1fr 44px; padding: .75rem 0; }
.product img { aspect-ratio: 1; border-radius: 12px; display: block; grid-row: span 3; object-fit: cover; width: 88px; }
.product .name { font-weight: 600; }
.save { font-size: 1.4rem; height: 44px; text-align: center; width: 44px; }
.acts { display: flex; flex-wrap: wrap; gap: .5rem; grid-column: 2 / 4; }
.pill { background: var(--fill); border-radius: 99px; font-size: .9rem; font-weight: 600; min-height: 40px; padding: .4rem .9rem; }
.pill.strong { background: var(--brand); color: #fff; }
.product .soft { grid-column: 2 / 4; }
main:not(:empty) { padding-bottom: 60vh; }
.row { display: flex; flex-wrap: wrap; gap: .5rem; margin: .75rem 0; }
#form { background: #fff; inset: 0; padding: 1rem 1.25rem; position: fixed; }
#form textarea { border: 1px solid #cdc7dc; border-radius: 12px; font: inherit; height: 8rem; margin: .75rem 0; padding: .75rem; width: 100%; }
[hidden] { display: none !important; }
`;

/** Runs in the page. */
function script() {
  type Product = {
    id: string;
    title: string;
    price: string;
    image: string;
    variantId: string;
    store: { id: string; name: string };
  };
  type Shown = {
    id: string;
    question: string;
    text: string;
    products: Product[];
    store?: { id: string; name: string };
    order?: { id: string; number: string };
    searchTerm?: string;
    sources?: object[];
  };
  type FromApp = { type: string; conversationId?: string; message?: string; context?: object };

  const app = (globalThis as { ReactNativeWebView?: { postMessage: (text: string) => void } })
    .ReactNativeWebView;
  const tell = (type: string, fields = {}) => {
    const text = JSON.stringify({ type, ...fields });
    if (app) app.postMessage(text);
    else if (parent !== window) parent.postMessage(text, "*");
  };
  const byId = (id: string) => document.getElementById(id) as HTMLElement;
  const add = (to: Element, tag: string, className: string, text = "") => {
    const element = document.createElement(tag);
    element.className = className;
    element.textContent = text;
    to.append(element);
    return element;
  };
  const button = (to: Element, className: string, text: string, onPress: () => void) => {
    const element = add(to, "button", className, text) as HTMLButtonElement;
    element.onclick = onPress;
    return element;
  };

  let conversationId: string | undefined;
  let answering: AbortController | undefined;

  const showState = () => {
    const hasMessages = byId("talk").childElementCount > 0;
    byId("empty").hidden = hasMessages;
    tell("EMPTY_STATE_VISIBLE", { visible: !hasMessages });
    tell("HAS_MESSAGES", { hasMessages });
  };
  const know = ({ id, title }: { id: string; title: string | null }) => {
    conversationId = id;
    tell("SET_CONVERSATION_ID", { conversationId: id.split("/").pop() });
    if (title) tell("SET_CONVERSATION_TITLE", { conversationTitle: title });
  };
  const putInCart = async (products: Product[]) => {
    const body = JSON.stringify({ conversationId, variantIds: products.map(({ variantId }) => variantId) });
    const response = await fetch("/frame/thread/cart", { method: "POST", body });
    return response.ok ? ((await response.json()) as { cartId: string; rezeId: string }) : undefined;
  };

  const drawProduct = (to: Element, product: Product) => {
    const { id, title, price, image, variantId, store } = product;
    const open = () => tell("NAVIGATE_TO_PRODUCT", { productId: id, variantId });
    const card = add(to, "div", "product");
    const picture = add(card, "img", "") as HTMLImageElement;
    Object.assign(picture, { src: image, alt: "", onclick: open });
    button(card, "name", title, open);
    button(card, "save", "♡", () =>
      tell("UPDATE_PRODUCT_LISTS", {
        variantId,
        rezeId: store.id,
        productId: id,
        productTitle: title,
        imageUrl: image,
        actionIntent: "add",
      }),
    ).setAttribute("aria-label", `Save ${title}`);
    add(card, "p", "soft", `${store.name} · ${price}`);
    const acts = add(card, "div", "acts");
    button(acts, "pill", "Add to cart", () =>
      tell("ADD_TO_CART", { brokerId: store.id, variantId, variantImageUrl: image }),
    );
    button(acts, "pill", "Buy now", async () => {
      const cart = await putInCart([product]);
      if (cart) tell("NAVIGATE_TO_CHECKOUT", cart);
    });
  };

  const drawRest = (to: Element, { id, products, store, order, searchTerm, sources }: Shown) => {
    for (const product of products) drawProduct(to, product);
    const row = add(to, "div", "row");
    if (order) {
      button(row, "pill strong", `Open order ${order.number}`, () =>
        tell("NAVIGATE_TO_ORDER", { orderId: order.id }),
      );
    }
    if (store) {
      button(row, "pill", `Visit ${store.name}`, () =>
        tell("NAVIGATE_TO_REZE", { rezeId: store.id, searchParams: {} }),
      );
    }
    if (searchTerm) {
      button(row, "pill", "See more like these", () => tell("NAVIGATE_TO_SEARCH", { searchTerm }));
    }
    if (sources) button(row, "pill", "Sources", () => tell("OPEN_AGENT_SOURCES", { sources }));
    if (!products.length) return;
    button(row, "pill", "Add all to cart", async () => {
      if (await putInCart(products)) tell("REFETCH_CARTS");
    });
    for (const [label, overallRating] of [
      ["Good answer", "THUMBS_UP"],
      ["Bad answer", "THUMBS_DOWN"],
    ] as const) {
      const shown = products.map((product) => ({ id: product.id, imageUrl: product.image }));
      button(row, "pill", label, () =>
        tell("OPEN_PRODUCT_FEEDBACK", { products: shown, assistantMessageId: id, overallRating }),
      );
    }
    button(row, "pill", "Tell us more", () => showForm(true));
  };

  const showForm = (visible: boolean) => {
    byId("form").hidden = !visible;
    tell("RATING_FORM_VISIBLE", { visible });
  };

  const ask = async (message: string, context?: object) => {
    const talk = byId("talk");
    add(talk, "p", "question", message).scrollIntoView({ block: "start" });
    const text = add(talk, "p", "text");
    text.setAttribute("role", "status");
    showState();
    tell("STREAMING_STATE_CHANGED", { isStreaming: true });
    answering = new AbortController();
    try {
      const response = await fetch("/frame/thread/messages", {
        method: "POST",
        body: JSON.stringify({ conversationId, message, context }),
        signal: answering.signal,
      });
      if (!response.ok || !response.body) throw new Error(String(response.status));
      const reader = response.body.pipeThrough(new TextDecoderStream()).getReader();
      let rest = "";
      for (let read = await reader.read(); !read.done; read = await reader.read()) {
        const lines = (rest + read.value).split("\n");
        rest = lines.pop() ?? "";
        for (const line of lines) {
          const piece = JSON.parse(line);
          if (piece.id) know(piece);
          if (piece.word) text.textContent += piece.word;
          if (piece.message) drawRest(talk, piece.message);
        }
      }
      tell("REFETCH_THREADS");
    } catch {
      if (answering.signal.aborted) text.textContent ||= "Stopped.";
      else {
        text.textContent = "That didn't work.";
        const again = add(talk, "div", "row");
        button(again, "pill strong", "Try again", () => {
          again.remove();
          void ask(message, context);
        });
      }
    }
    tell("STREAMING_STATE_CHANGED", { isStreaming: false });
  };

  const open = async (id: string | undefined, isNew = false) => {
    conversationId = id;
    byId("talk").replaceChildren();
    const response =
      id && !isNew ? await fetch(`/frame/thread/messages/${encodeURIComponent(id)}`) : undefined;
    if (response?.ok) {
      const conversation = await response.json();
      know(conversation);
      for (const message of conversation.messages as Shown[]) {
        add(byId("talk"), "p", "question", message.question);
        add(byId("talk"), "p", "text", message.text);
        drawRest(byId("talk"), message);
      }
    } else if (response) add(byId("talk"), "p", "text", "This conversation is no longer there.");
    showState();
  };

  const hear = ({ type, conversationId: id, message = "", context }: FromApp) => {
    if (type === "OPEN_CONVERSATION") return open(id);
    if (type === "START_CONVERSATION") return open(id, true);
    if (type === "SEND_MESSAGE") {
      conversationId = id ?? conversationId;
      return ask(message, context);
    }
    if (type === "CLOSE_RATING_FORM") showForm(false);
    return undefined;
  };
  // One after the other: a question can come right behind the conversation that it belongs to.
  let last: Promise<unknown> = Promise.resolve();
  addEventListener("message", ({ data, source }) => {
    if ((source && source !== parent) || typeof data !== "string") return;
    const message: FromApp = JSON.parse(data);
    if (message.type === "STOP_ANSWER") answering?.abort();
    else last = last.then(() => hear(message));
  });
  byId("send").onclick = () => showForm(false);
  showState();
  tell("READY_TO_POST_MESSAGE");
}

export const agentPage = ({ name }: { name?: string }) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Shopping agent</title>
<style>${style}</style>
<section id="empty">
  <h1>What are you looking for${name ? `, ${name.replace(/[&<>"']/g, "")}` : ""}?</h1>
  <p>Ask in your own words, below.</p>
</section>
<main id="talk"></main>
<section id="form" hidden>
  <h2>How was this answer?</h2>
  <textarea aria-label="Your thoughts"></textarea>
  <button id="send" class="pill strong">Send</button>
</section>
<script>(${script})()</script>
</html>`;
