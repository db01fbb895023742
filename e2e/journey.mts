import assert from "node:assert/strict";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, test } from "node:test";
import type { Page } from "playwright-core";
import { runApp } from "./runningApp.mts";

interface Journey {
  page: Page;
  /** The local server's address, for its control path. */
  server: string;
  /** Errors that belong to the journey, such as those of a server that is down. */
  expectErrors: (pattern: RegExp) => void;
}

let running: ReturnType<typeof runApp> | undefined;
after(async () => (await running)?.stop());

/** A new user's way through the app from a route on. It fails on any error that the browser reports. */
export function journey(name: string, route: string, walk: (journey: Journey) => Promise<void>) {
  test(name, async () => {
    running ??= runApp();
    const app = await running;
    const { page, problems, close } = await app.open(route);
    const expected: RegExp[] = [];
    try {
      await walk({ page, server: app.server, expectErrors: (pattern) => expected.push(pattern) });
      const unexpected = problems.filter((problem) => !expected.some((pattern) => pattern.test(problem)));
      assert.deepEqual(unexpected, []);
    } catch (error) {
      const picture = join(tmpdir(), `tovo-${name.replace(/\W+/g, "-")}.png`);
      await page.screenshot({ path: picture }).catch(() => undefined);
      throw new Error([`${error}`, `The screen as it was: ${picture}`, ...problems].join("\n"), {
        cause: error,
      });
    } finally {
      await close();
    }
  });
}
