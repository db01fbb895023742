// Minis that are web pages: their bundles, and their files as a phone would serve them to itself. The app in a browser
// can't do that, and sends them here.
import { extname } from "node:path";
import { bundleOf } from "../minis/bundles.mts";
import { askOwn, type Call, type Routes } from "../routes.mts";
import { runState } from "../state.mts";

type Served = { policy: string; files: Map<string, Blob>; devServerUrl?: string };

const served = runState("servedMinis", () => new Map<string, Served>());

const types: Record<string, string> = {
  css: "text/css",
  html: "text/html; charset=utf-8",
  js: "text/javascript",
  json: "application/json",
  png: "image/png",
  svg: "image/svg+xml",
};

const routes: Routes = {
  "GET /minis/bundles/*": ({ rest }) => {
    const bundle = bundleOf(rest.replace(/\.zip$/, ""));
    if (!bundle) return new Response("No such bundle", { status: 404 });
    return new Response(bundle.archive as BodyInit, {
      headers: { "content-type": "application/zip", "access-control-allow-origin": "*" },
    });
  },

  "POST /minis/served/*": async ({ request, rest, isFromThisMachine }) => {
    if (!isFromThisMachine) return new Response("Only for the app on this machine.", { status: 403 });
    const form = await request.formData();
    const files = [...form].flatMap(([name, file]) =>
      name.startsWith("file:") && typeof file !== "string" ? [[name.slice(5), file] as const] : [],
    );
    served().set(rest.replace(/\/$/, ""), {
      policy: String(form.get("policy")),
      files: new Map(files),
      devServerUrl: form.get("devServerUrl")?.toString(),
    });
    return new Response(null, { status: 204 });
  },

  "GET /minis/served/*": async (call) => {
    const [name = "", ...path] = call.rest.split("/");
    const mini = served().get(name);
    if (!mini) return new Response("No such mini", { status: 404 });
    const file = await fileOf(mini, path.join("/"), call);
    const headers = {
      "content-type": file.headers.get("content-type") ?? "text/plain",
      "content-security-policy": mini.policy,
      // The frame that shows the page has no origin.
      "access-control-allow-origin": "*",
      "cache-control": "no-store",
    };
    return new Response(await file.arrayBuffer(), { status: file.status, headers });
  },
};
export default routes;

async function fileOf({ files, devServerUrl }: Served, path: string, call: Call) {
  if (devServerUrl) {
    const url = new URL(`./${path}${call.url.search}`, devServerUrl);
    return url.origin === call.url.origin ? askOwn(url, call) : fetch(url);
  }
  // What is no file is a page within the mini, which finds its way by itself.
  const name = extname(path) ? path : "index.html";
  const file = files.get(name);
  if (!file) return new Response(null, { status: 404 });
  return new Response(await file.arrayBuffer(), {
    headers: { "content-type": types[extname(name).slice(1)] ?? file.type },
  });
}
