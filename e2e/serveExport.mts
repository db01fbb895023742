import { createReadStream, existsSync, statSync } from "node:fs";
import { createServer } from "node:http";
import { extname, join, normalize } from "node:path";
import { freePort } from "../scripts/localServer.mts";

const types: Record<string, string> = {
  ".css": "text/css",
  ".html": "text/html",
  ".js": "text/javascript",
  ".json": "application/json",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".wasm": "application/wasm",
};

/** Serves an exported web app. An address that is no file is a screen of the app. */
export async function serveExport(folder: string) {
  const port = await freePort();
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? "/", "http://localhost");
    const wanted = join(folder, normalize(decodeURIComponent(pathname)));
    const isFile = existsSync(wanted) && statSync(wanted).isFile();
    if (!isFile && /^\/(_expo|assets)\//.test(pathname)) return response.writeHead(404).end();
    const file = isFile ? wanted : join(folder, "index.html");
    response.setHeader("content-type", types[extname(file)] ?? "application/octet-stream");
    createReadStream(file).pipe(response);
  });
  await new Promise<void>((resolve) => server.listen(port, "localhost", resolve));
  server.unref();
  return { url: `http://localhost:${port}`, close: () => server.close() };
}
