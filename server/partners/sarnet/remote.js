// The screens of this page are drawn by the app: it gets them as trees of elements, and calls back.

/** By their ids, which are names: a callback stays the same one in every tree. */
const callbacks = new Map();
/** What the app needs drawn besides, such as a screen or a product, by its ids. */
const parts = new Map();

export function on(name, callback) {
  callbacks.set(name, callback);
  return name;
}

/** Draws what the app asks for by this name. */
export const part = (name, draw) =>
  on(name, ({ id, type, arg }) => {
    if (type === "set") parts.set(id, () => draw(arg));
    else parts.delete(id);
    redraw();
  });

/** Children without an id get one from their place: what isn't shown keeps its place by being false. */
export function element(type, { id, hooks, ...props } = {}, ...children) {
  const nodes = children.flat().map((child, place) => {
    if (typeof child === "string") return { type: "text", props: { text: child } };
    return child && { ...child, id: child.id ?? `${child.type} ${place}` };
  });
  return { type, id, hooks, props, children: nodes.filter(Boolean) };
}

function post(message) {
  const text = JSON.stringify(message);
  if (globalThis.ReactNativeWebView) globalThis.ReactNativeWebView.postMessage(text);
  // In a browser the app has this page in a frame.
  else parent.postMessage(text, "*");
}

export const call = (callbackId, arg) => post({ type: "callback", callbackId, arg });

/** Asks for something whose answer nobody waits for. */
export const tell = (callbackId, request) => call(callbackId, { ...request, callback: "nobody" });

let answers = 0;
/** Asks the app for something; the request names the callback for its answer in the field `answerTo`. */
export function ask(callbackId, request, answerTo = "callback") {
  return new Promise((resolve, reject) => {
    answers += 1;
    const name = `answer ${answers}`;
    on(name, (answer) => {
      callbacks.delete(name);
      if (answer.type === "success") resolve(answer.success);
      else reject(answer.error);
    });
    call(callbackId, { ...request, [answerTo]: name });
  });
}

let drawRoot;
let timer;
let drawn = "";
/** Once for all that changes at a time. */
export function redraw() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (!drawRoot) return;
    const root = drawRoot();
    for (const [id, draw] of parts) root.children.push({ type: "dynamic", id, children: [draw()] });
    const text = JSON.stringify(root);
    if (text === drawn) return;
    drawn = text;
    post({ type: "ui", element: root });
  });
}

/** `start` gets what the app says of itself, and gives the function that draws the whole. */
export function run(start) {
  globalThis.handleMessages = (messages) => {
    for (const message of messages) {
      if (message.type === "callback") callbacks.get(message.id)?.(message.arg);
      if (message.type !== "render") continue;
      drawRoot ??= start(message);
      // It is answered each time, also when nothing has changed.
      drawn = "";
      redraw();
    }
  };
  addEventListener("message", ({ source, data }) => {
    // All that others may run here.
    const [, messages] =
      /^handleMessages\((.*)\)$/s.exec(source === parent ? (data?.script ?? "") : "") ?? [];
    if (messages) globalThis.handleMessages(JSON.parse(messages));
  });
  post({ type: "init" });
}
