// A mini as its developer builds it, for a browser. Its container gives it `mini` and `minisChannel`.
const { mini, minisChannel } = globalThis;
const waiting = new Map();
let lastId = 1;

minisChannel.listen("@minis/minis-message-response", ({ id, result, error }) => {
  waiting.get(id)?.({ data: result, error });
  waiting.delete(id);
});

const ask = (method, params) =>
  new Promise((resolve) => {
    lastId += 1;
    waiting.set(lastId, resolve);
    minisChannel.post("@minis/minis-message", { jsonrpc: "2.0", method, params, id: lastId });
  });

const root = document.getElementById("root");
root.style.cssText =
  "flex-direction: column; gap: 12px; box-sizing: border-box; padding: 24px; font: 17px/1.5 system-ui, sans-serif; background: #eefaf5; color: #10372a;";
root.innerHTML = `<h1 style="margin: 0; font-size: 1.9rem">Color lab</h1><p style="margin: 0"></p><output></output>`;
root.querySelector("p").textContent =
  `A build of ${mini.miniHandle}, straight from its developer's computer.`;

const show = (text) => {
  root.querySelector("output").textContent = text;
};
function addButton(text, onPress) {
  const button = document.createElement("button");
  button.textContent = text;
  button.style.cssText =
    "min-height: 3rem; border: 0; border-radius: 14px; background: #14795a; color: #fff; font: inherit; font-weight: 600;";
  button.onclick = onPress;
  root.querySelector("output").before(button);
}

const isBlock = Boolean(mini.extensionContext) && mini.remoteInstanceId > 0;
if (isBlock) {
  root.querySelector("h1").remove();
  root.querySelector("p").textContent = "Color lab, in the page";
  void ask("extensionLoaded");
}
addButton("Which app is this?", async () => {
  const { data, error } = await ask("getTovoAppInformation");
  show(error ? error.message : `It is Tovo ${data.appVersion}.`);
});
if (isBlock) addButton("Open the lab", () => ask("openMiniViewer"));
else {
  addButton("Show me a product", () =>
    ask("navigateToProduct", { productId: "gid://corvane/Product/100101" }),
  );
  addButton("Close", () => ask("closeMini"));
}
minisChannel.listen("@minis/tovo-event", ({ eventId }) => {
  if (eventId === "mini_app_focused") show("Welcome back.");
});
