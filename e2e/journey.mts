import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, test } from "node:test";
import type { Page } from "playwright-core";
import { patience, runApp } from "./runningApp.mts";

interface Journey {
  page: Page;
  /** The local server's address. */
  server: string;
  /** Turns the server’s switches, which its README names: faults, and what else a journey needs. */
  control: (switches: object) => Promise<Response>;
  /** Errors that belong to the journey, such as those of a server that is down. */
  expectErrors: (pattern: RegExp) => void;
}

let running: ReturnType<typeof runApp> | undefined;
after(() =>
  running?.then(
    (app) => app.stop(),
    // It never ran, and its first journey told why.
    () => undefined,
  ),
);

/** A new user's way through the app from a route on. It fails on any error that the browser reports. */
export function journey(name: string, route: string, walk: (journey: Journey) => Promise<void>) {
  // Scripts in a page that hangs have no time limit of their own.
  test(name, { timeout: 5 * patience }, async (context) => {
    running ??= runApp();
    const app = await running;
    const { page, problems, close } = await app.open(route);
    const control = (switches: object) =>
      fetch(`${app.server}/control`, { method: "POST", body: JSON.stringify(switches) });
    const expected: RegExp[] = [];
    const unexpected = () => problems.filter((problem) => !expected.some((pattern) => pattern.test(problem)));
    try {
      await walk({ page, server: app.server, control, expectErrors: (pattern) => expected.push(pattern) });
      if (unexpected().length) throw new Error("The browser reported errors");
    } catch (error) {
      const picture = join(tmpdir(), `tovo-${name.replace(/\W+/g, "-")}.png`);
      await page.screenshot({ path: picture }).catch(() => undefined);
      context.diagnostic([`${name}: ${picture}`, ...unexpected()].join("\n"));
      throw error;
    } finally {
      await close();
    }
  });
}
