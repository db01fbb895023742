import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();

const { send, signInAsShopper: signIn } = server;
const post = (path: string, body: object, headers = {}) =>
  fetch(server.url + path, { method: "POST", headers, body: JSON.stringify(body) });

const titles = async (token: string) => {
  const { agentConversations, feed } = await send(
    `{ agentConversations { nodes { id title } }
       feed(id: "home") { sections { nodes { ... on SingleSection { item { ... on ThreadCard { conversation { title } } } } } } } }`,
    token,
  );
  const cards = feed.sections.nodes.flatMap((section: { item?: { conversation?: { title: string } } }) =>
    section.item?.conversation ? [section.item.conversation.title] : [],
  );
  return { listed: agentConversations.nodes as { id: string; title: string }[], onHome: cards };
};

test("a conversation is listed and on home from its first question until it is deleted", async () => {
  const token = await signIn();
  assert.equal((await titles(token)).listed.length, 14);
  const { agentConversationCreate } = await send(
    "mutation { agentConversationCreate { agentConversation { id } } }",
    token,
  );
  const { id } = agentConversationCreate.agentConversation;
  assert.equal((await titles(token)).listed.length, 14);

  const answer = await post("/frame/thread/messages", { conversationId: id, message: "Red mugs" });
  const pieces = (await answer.text())
    .trim()
    .split("\n")
    .map((line) => JSON.parse(line));
  assert.equal(pieces[0].title, "Red mugs");
  assert.ok(pieces.at(-1).message.products.length > 0);
  const { listed, onHome } = await titles(token);
  assert.equal(listed[0]?.title, "Red mugs");
  assert.deepEqual(onHome, ["Red mugs"]);

  await send(`mutation { agentConversationDelete(conversationId: "${id}") { conversationId } }`, token);
  assert.deepEqual((await titles(token)).onHome, ["A coat for rainy days"]);
  assert.equal((await fetch(`${server.url}/frame/thread/messages/${encodeURIComponent(id)}`)).status, 404);
});

test("the address of a web session signs in once", async () => {
  const address = `{ tovoSessionUrl(redirectUrl: "${server.url}/frame/thread") }`;
  const { tovoSessionUrl } = await send(address, await signIn());
  const opened = await fetch(tovoSessionUrl, { redirect: "manual" });
  assert.equal(opened.headers.get("location"), `${server.url}/frame/thread`);
  const cookie = opened.headers.get("set-cookie")?.split(";")[0] ?? "";
  assert.match(await (await fetch(`${server.url}/frame/thread`, { headers: { cookie } })).text(), /, Maya\?/);
  assert.equal((await fetch(tovoSessionUrl, { redirect: "manual" })).status, 410);
});

test("the chat's answer is an event with the question's topic", async () => {
  const authorization = `Bearer ${await signIn()}`;
  const chat = (message: string, headers = { authorization }) =>
    post("/chat/message", { message, topic: "t1", key: "" }, headers);
  const text = await (await chat("Red mugs")).text();
  assert.match(text, /^event: t1\ndata: \{"message":".+","user_key":".+","product_ids":\["/m);
  assert.equal((await chat("broken 503")).status, 503);
  assert.equal((await chat("Red mugs", { authorization: "" })).status, 401);
});
