import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();

const ask = async (path: string, method = "GET", body?: unknown) => {
  const response = await fetch(server.url + path, {
    method,
    body: body && JSON.stringify(body),
  } as RequestInit);
  return response.json();
};

test("each cursor of a playlist leads to the next page, and the last page has none", async () => {
  const size = "page_size=9";
  const first = await ask(`/tavrid/embed/v2/playlists/p70011/feeds?${size}`, "POST");
  const second = await ask(`/tavrid${first.next_page}&${size}`);
  const third = await ask(`/tavrid${second.next_page}&${size}`);
  const ids = [first, second, third].flatMap((page) =>
    page.feed_items.map(({ video }: { video: { id: string } }) => video.id),
  );
  assert.equal(new Set(ids).size, 27);
  assert.equal(third.next_page, undefined);
});

test("Gallimo answers for its key alone, and has to collect the posts first", async () => {
  const account = "account=petalwork.mycorvane.example";
  assert.equal((await ask(`/gallimo/minis/config?${account}`, "POST", { secret: "?" })).config, undefined);
  const codes = [];
  for (let attempt = 0; attempt < 4; attempt++) {
    codes.push((await ask(`/gallimo/feed/v2?${account}&limit=2`)).meta.code);
  }
  assert.deepEqual(codes, [202, 202, 202, 200]);
});

test("Kelvane's albums open with their store's key alone, and Marrowby's feeds begin with the photo that is asked for", async () => {
  const photos = "/kelvane/api/v2/albums/1/photos?per_page=10&page=3&api_key=";
  assert.equal((await ask(`${photos}key-clay-sparrow`)).data.length, 5);
  assert.equal((await fetch(`${server.url}${photos}?`)).status, 401);
  const { posts } = await ask("/marrowby/feeds/feed-studio-kestrelby/posts?first=marrowby-102003");
  assert.equal(posts[0].id, "marrowby-102003");
});
