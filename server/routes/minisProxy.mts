// The way of minis to partners that want a key. Nothing leaves this machine: those in `outside/` stand in for them.
import type { MiniProxyRule } from "@app/minis-platform";
import { partOf } from "../byteRanges.mts";
import { fitsSchema } from "../minis/fitsSchema.mts";
import { manifestOf } from "../minis/manifests.mts";
import { fileAt } from "../outsideFiles.mts";
import { type Call, findRoute, loadRoutes, type Routes, refuse } from "../routes.mts";
import { sessionOf } from "../sessions.mts";
import { runState } from "../state.mts";
import { answerInstead } from "../switches.mts";

const METHODS = ["DELETE", "GET", "PATCH", "POST", "PUT"];

const routes: Routes = {
  ...Object.fromEntries(METHODS.map((method) => [`${method} /minis/proxy`, passOn])),

  "GET /fal-files/*": ({ request, rest }) => {
    const file = fileAt(rest);
    if (!file) return refuse(404, "There is no such file.");
    // Browsers read the pixels of pictures.
    const headers = { "content-type": file.type, "access-control-allow-origin": "*" };
    return partOf(new Response(file.content as BodyInit, { headers }), request.headers.get("range"));
  },
};
export default routes;

async function passOn({ request, switches, isFromThisMachine }: Call): Promise<Response> {
  const address = request.headers.get("x-tovo-minis-target-url") ?? "";
  if (!URL.canParse(address)) return refuse(400, "The request names no target.");
  const url = new URL(address);
  const instead = await answerInstead(url.pathname, switches);
  if (instead) return instead;

  const session = switches.expireAccessTokens ? undefined : sessionOf(request);
  if (!session) return refuse(401, "The access token is missing or expired.");
  const handle = request.headers.get("x-tovo-mini-handle") ?? "";
  const { method } = request;
  const rules = (await manifestOf(handle))?.proxies ?? [];
  const rule = rules.find((one) => one.allowed_methods.includes(method) && isTarget(url, one));
  if (!rule) return refuse(403, `"${handle}" may not send ${method} to ${address}.`);

  const body = await request.text();
  if (method !== "GET" && rule.body_json_schema && !fitsSchema(readJson(body), rule.body_json_schema)) {
    return refuse(403, "The body isn't what the manifest allows.");
  }
  const wait = secondsToWait(`${session.userId} ${handle} ${rule.target_url_pattern}`, rule);
  if (wait > 0) {
    const headers = { "retry-after": String(wait) };
    return Response.json({ error: "The user has sent too many requests." }, { status: 429, headers });
  }

  const found = findRoute(await loadRoutes("outside"), method, url.pathname);
  if (!found) return refuse(404, `Nobody stands in for ${address}.`);
  const { rest } = found;
  const outgoing = new Request(url, { method, headers: request.headers, body: body || undefined });
  return found.answer({ request: outgoing, url, rest, switches, isFromThisMachine });
}

/** Phones and browsers know this server by other names than itself, so only the path counts. */
function isTarget({ pathname, search }: URL, { target_url_pattern: pattern }: MiniProxyRule) {
  const wanted = new URL(pattern).pathname;
  return wanted.endsWith("*") ? (pathname + search).startsWith(wanted.slice(0, -1)) : pathname === wanted;
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** When the requests of each user came that a rule has let through. */
const passed = runState("minisProxy", () => new Map<string, number[]>());

function secondsToWait(key: string, rule: MiniProxyRule) {
  const now = Date.now();
  const interval = rule.user_rate_limit_interval * 1000;
  const recent = (passed().get(key) ?? []).filter((time) => time > now - interval);
  const isFull = recent.length >= rule.user_rate_limit_requests;
  passed().set(key, isFull ? recent : [...recent, now]);
  return isFull ? Math.ceil(((recent[0] ?? now) + interval - now) / 1000) : 0;
}
