import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();

/** A new guest, as the backend of boards knows them. */
async function guest() {
  const accessToken = await server.signInAsGuest();
  return async (method: string, path: string, body?: object) => {
    const response = await fetch(`${server.url}/minis/vistrel/${path}`, {
      method,
      headers: { authorization: `Bearer ${accessToken}` },
      body: body && JSON.stringify(body),
    });
    return { status: response.status, ...(await response.json()) };
  };
}

const item = {
  id: "gid://corvane/Product/100101",
  rezeId: "gid://corvane/Reze/70001",
  imageUrl: "http://localhost/cdn/sorrel-ribbed-socks-100101-1?format=png",
  transform: { translateX: 95, translateY: 192, scale: 1, rotation: 0 },
};
const boardOf = (title: string, isPrivate = false) => ({
  title,
  canvas_color: "#c3c3c3",
  canvas: JSON.stringify({ products: [item], canvasColor: "#c3c3c3", title, width: 390, itemWidth: 200 }),
  private: isPrivate,
  board_products_attributes: [{ product_gid: item.id }],
});
const titles = ({ data }: { data: { boards: { title: string }[] } }) => data.boards.map(({ title }) => title);

test("a board that is sent twice stands once, and only its maker changes it", async () => {
  const [maker, friend] = [await guest(), await guest()];
  const request = { board: boardOf("Picnic"), key: "a" };
  const { data } = await maker("POST", "board", request);
  await maker("POST", "board", request);
  assert.deepEqual(titles(await maker("GET", "user_boards")), ["Picnic"]);
  assert.equal(titles(await friend("GET", "feed"))[0], "Picnic");

  const id = data.board_id;
  assert.equal((await friend("PUT", "board", { board_id: id, board: boardOf("Mine") })).status, 403);
  assert.equal((await friend("DELETE", `delete_board?board_id=${id}`)).status, 403);
  await friend("PUT", "like", { board_id: id, liked: true });
  const seen = (await maker("GET", "user_boards")).data.boards[0];
  assert.deepEqual([seen.title, seen.likes_count, seen.liked_by_user], ["Picnic", 1, false]);

  const picture = await (await fetch(seen.image_url)).text();
  assert.match(picture, /data:image\/webp/);
  await maker("DELETE", `delete_board?board_id=${id}`);
  assert.deepEqual(titles(await maker("GET", "user_boards")), []);
});

test("a private board is in nobody's feed, but its link works", async () => {
  const [maker, friend] = [await guest(), await guest()];
  const { data } = await maker("POST", "board", { board: boardOf("Secret", true), key: "b" });
  assert.ok(!titles(await friend("GET", "feed?per_page=99")).includes("Secret"));
  const shared = await friend("GET", `board?board_id=${data.board_id}`);
  assert.deepEqual([shared.data.title, shared.data.is_own], ["Secret", false]);
});
