// A page asks the app by messages: {id, actionType, params} goes out, {id, ok, data or error} comes back.
const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, "*") };
const waiting = new Map();
let lastId = 0;

addEventListener("message", ({ data }) => {
  if (typeof data !== "string") return;
  const { id, ...result } = JSON.parse(data);
  waiting.get(id)?.(result);
  waiting.delete(id);
});

const ask = (actionType, params) =>
  new Promise((resolve) => {
    lastId += 1;
    waiting.set(lastId, resolve);
    app.postMessage(JSON.stringify({ id: lastId, actionType, params }));
  });

const output = document.querySelector("output");
const show = (text) => {
  output.textContent = text;
};

/** Shows what the app has said. */
const onPress = (button, actionType, params, textOf) =>
  document.getElementById(button).addEventListener("click", async () => {
    const { ok, data, error } = await ask(actionType, params);
    show(ok ? textOf(data) : `The app said no: ${error.message}`);
  });

onPress(
  "profile",
  "GET_ACCOUNT_INFORMATION",
  { type: "email" },
  ({ value }) => `You are ${value ?? "a guest"}.`,
);
onPress("orders", "GET_ORDERS", { first: 3 }, ({ data }) =>
  data.length
    ? `You bought ${data.flatMap(({ lineItems }) => lineItems.map((item) => item.productTitle)).join(", ")}.`
    : "You bought nothing yet.",
);
onPress("camera", "REQUEST_PERMISSION", { permission: "CAMERA" }, () => "Smile!");
onPress("keep", "SET_PERSISTED_ITEM", { key: "look", value: "Coastal" }, () => "Kept.");
onPress("recall", "GET_PERSISTED_ITEM", { key: "look" }, (look) =>
  look ? `It was ${look}.` : "Nothing yet.",
);
onPress("follows", "GET_FOLLOWED_SHOPS", {}, ({ data }) => `You follow ${data.length} shops.`);

/** All of this has to fail. */
const forbidden = {
  "the app's page": () => parent.document.title,
  "the app's storage": () => parent.localStorage.length,
  "a storage shared with others": () => localStorage.length,
  "the tokens": async () => {
    for (const action of ["REFRESH_ACCESS_TOKEN", "SIGN_OUT", "CONSTRUCTOR"]) {
      const { ok, error } = await ask(action, { refreshToken: "" });
      if (!ok) throw new Error(error.message);
    }
  },
  "other sites": () => fetch("https://example.com", { mode: "no-cors" }),
};
document.getElementById("pry").addEventListener("click", async () => {
  const reached = [];
  for (const [what, attempt] of Object.entries(forbidden)) {
    try {
      await attempt();
      reached.push(what);
    } catch {
      // As it should be.
    }
  }
  show(reached.length ? `The quiz reached ${reached.join(", ")}.` : "The quiz reached nothing.");
});

const productId = new URLSearchParams(location.search).get("product_id");
if (productId) {
  const { ok, data } = await ask("GET_PRODUCT", { id: `gid://corvane/Product/${productId}` });
  document.getElementById("product").textContent = ok
    ? `Is ${data.data.title} your style?`
    : "We couldn't find that product.";
}
