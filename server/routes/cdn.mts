// Sample pictures. `slow-` before any name makes it take three seconds.
import { readdirSync, readFileSync } from "node:fs";
import { extname } from "node:path";
import { partOf } from "../byteRanges.mts";
import "../samples/catalogue.mts";
import type { Routes } from "../routes.mts";
import { drawPicture, rasterPicture } from "../samples/pictures.mts";
import { sleep } from "../switches.mts";

const folder = `${import.meta.dirname}/../samples/files`;
const files = new Set(readdirSync(folder));
const types: Record<string, string> = {
  ".gif": "image/gif",
  ".jpg": "image/jpeg",
  ".mp4": "video/mp4",
  ".svg": "image/svg+xml",
};

const routes: Routes = {
  "GET /photos/*": ({ url, rest }) => {
    const svg = drawPicture(rest.replace(/\.jpg$/, ""), Number(url.searchParams.get("width")) || 800);
    return svg ? send(svg, "image/svg+xml") : new Response("No such photo", { status: 404 });
  },
  "GET /cdn/*": async ({ request, url, rest }) => {
    const isSlow = rest.startsWith("slow-");
    if (isSlow) await sleep(3000);
    const file = isSlow ? rest.slice("slow-".length) : rest;
    if (files.has(file)) {
      const answer = send(readFileSync(`${folder}/${file}`), types[extname(file)]);
      return partOf(answer, request.headers.get("range"));
    }

    const name = file.replace(/\.svg$/, "");
    if (url.searchParams.get("format") === "png") {
      const raster = rasterPicture(name);
      if (raster) return send(raster, "image/webp");
    }
    const width = Math.min(4096, Math.max(1, Number(url.searchParams.get("width")) || 1080));
    const svg = drawPicture(name, Math.round(width));
    return svg ? send(svg, "image/svg+xml") : new Response("No such picture", { status: 404 });
  },
};
export default routes;

function send(body: string | Buffer, type = "application/octet-stream") {
  return new Response(body as BodyInit, {
    // A browser draws them into pictures of its own, such as a receipt.
    headers: { "content-type": type, "cache-control": "max-age=3600", "access-control-allow-origin": "*" },
  });
}
