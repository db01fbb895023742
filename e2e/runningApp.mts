import { existsSync } from "node:fs";
import { chromium, type Page } from "playwright-core";
import { freePort, startLocalServer, untilAnswers, usualServerPort } from "../scripts/localServer.mts";
import { chromiumPath } from "./chromium.mts";
import { serveExport } from "./serveExport.mts";

/** How long anything that is waited for may take, in milliseconds: machines that run tests are slow and busy. */
export const patience = 120_000;

export const smallPhone = { width: 390, height: 844 };

export interface OpenPage {
  page: Page;
  /** Errors in the console, thrown errors and unhandled rejections, as they come. */
  problems: string[];
  close: () => Promise<void>;
}

/** Runs an exported app in Chromium with a local server of its own, on free ports. */
export async function runApp(folder = "dist") {
  if (!existsSync(`${folder}/index.html`)) {
    throw new Error(`There is no exported app in ${folder}. Make it with: node scripts/exportWebApp.mts`);
  }
  const executablePath = chromiumPath();
  const serverPort = await freePort();
  const server = startLocalServer({ port: serverPort, quiet: true });
  // It would keep a test alive that fails before it stops the app.
  server.unref();
  await untilAnswers(`http://localhost:${serverPort}/health`);
  const web = await serveExport(folder);
  const browser = await chromium.launch({
    executablePath,
    timeout: patience,
    // The app was built for the usual address of its server.
    args: [`--host-resolver-rules=MAP localhost:${usualServerPort} 127.0.0.1:${serverPort}`],
  });

  return {
    server: `http://localhost:${serverPort}`,

    /** A new user's browser, with nothing stored, at phone size. */
    async open(route: string, { size = smallPhone, scale = 1 } = {}): Promise<OpenPage> {
      const context = await browser.newContext({
        viewport: size,
        deviceScaleFactor: scale,
        isMobile: true,
        hasTouch: true,
      });
      context.setDefaultTimeout(patience);
      const page = await context.newPage();
      const problems: string[] = [];
      page.on("pageerror", (error) => problems.push(`thrown: ${error.stack || error.message}`));
      page.on("console", (message) => {
        if (message.type() === "error") problems.push(`${message.text()} (${message.location().url})`);
      });
      await page.goto(new URL(route, web.url).href);
      return { page, problems, close: () => context.close() };
    },

    async stop() {
      await browser.close();
      web.close();
      server.kill();
    },
  };
}
