// Everything beside `/graphql`: each file of `routes/` answers some addresses.
import { loadModules } from "./modules.mts";
import type { Switches } from "./switches.mts";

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

export async function loadRoutes(): Promise<Routes> {
  const areas = await loadModules<{ default: Routes }>("routes");
  return Object.assign({}, ...areas.map((area) => area.default));
}

export function findRoute(routes: Routes, method: string, path: string) {
  const wanted = `${method} ${path}`;
  if (routes[wanted]) return { answer: routes[wanted], rest: "" };
  const [pattern, answer] =
    Object.entries(routes).find(([key]) => key.endsWith("*") && wanted.startsWith(key.slice(0, -1))) ?? [];
  return answer && pattern && { answer, rest: decodeURIComponent(wanted.slice(pattern.length - 1)) };
}
