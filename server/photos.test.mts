import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();

test("a photo is taken only at its own place, and shows once the server is done with it", async (context) => {
  context.mock.timers.enable({ apis: ["Date"], now: Date.now() });
  const accessToken = await server.signInAsGuest();
  const ask = (query: string) => server.send(query, accessToken);
  const { stagedUploadsCreate } = await ask(`mutation {
    stagedUploadsCreate(input: [{ fileSize: 7, mimeType: "image/jpeg", resource: IMAGE }]) {
      stagedTargets { url resourceUrl parameters { name value } }
    }
  }`);
  const [{ url, resourceUrl, parameters }] = stagedUploadsCreate.stagedTargets;
  const complete = () =>
    ask(`mutation {
      stagedUploadsComplete(input: [{ resource: IMAGE, resourceUrl: "${resourceUrl}" }]) {
        files { id fileStatus } userErrors { message }
      }
    }`).then((data) => data.stagedUploadsComplete);

  const post = async (key: string) => {
    const form = new FormData();
    form.append("key", key);
    form.append("file", new Blob(["picture"]), "photo.jpg");
    return (await fetch(url, { method: "POST", body: form })).status;
  };
  assert.equal(await post("guessed"), 403);
  assert.equal((await complete()).userErrors.length, 1);
  assert.equal(await post(parameters[0].value), 204);

  const [{ id, fileStatus }] = (await complete()).files;
  assert.equal(fileStatus, "PROCESSING");
  await ask(`mutation { userAvatarSet(imageId: "${id}") { userErrors { message } } }`);
  const avatar = () =>
    ask("{ currentUser { avatar { fileStatus image { url } } } }").then((data) => data.currentUser.avatar);
  assert.deepEqual(await avatar(), { fileStatus: "PROCESSING", image: null });
  context.mock.timers.tick(3000);
  const ready = await avatar();
  assert.equal(ready.fileStatus, "READY");
  assert.equal(await (await fetch(ready.image.url)).text(), "picture");
});
