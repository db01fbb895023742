// Everything beside `/graphql`: each file of `routes/` answers some addresses.
import { loadModules } from "./modules.mts";
import { answerInstead, type Switches } from "./switches.mts";

export type Call = {
  request: Request;
  url: URL;
  /** What stands in place of the `*`. */
  rest: string;
  switches: Switches;
  /** The app in a browser on this machine asks, and no other site or device. */
  isFromThisMachine: boolean;
};

/** By method and path, such as `GET /api/things/*`. */
export type Routes = Record<string, (call: Call) => Response | Promise<Response>>;

export const refuse = (status: number, error: string) => Response.json({ error }, { status });

export async function loadRoutes(folder = "routes"): Promise<Routes> {
  const areas = await loadModules<{ default: Routes }>(folder);
  return Object.assign({}, ...areas.map((area) => area.default));
}

export function findRoute(routes: Routes, method: string, path: string) {
  const wanted = `${method} ${path}`;
  if (routes[wanted]) return { answer: routes[wanted], rest: "" };
  const [pattern, answer] =
    Object.entries(routes).find(([key]) => key.endsWith("*") && wanted.startsWith(key.slice(0, -1))) ?? [];
  return answer && pattern && { answer, rest: decodeURIComponent(wanted.slice(pattern.length - 1)) };
}

/** This server's own page without a request: the browser may know the server by another port than its own. */
export async function askOwn(url: URL, call: Call): Promise<Response> {
  const instead = await answerInstead(url.pathname, call.switches);
  if (instead) return instead;
  const found = findRoute(await loadRoutes(), "GET", url.pathname);
  return found ? found.answer({ ...call, url, rest: found.rest }) : new Response(null, { status: 404 });
}
