// Where users' pictures are left, and seen.
import type { Routes } from "../routes.mts";
import { findUpload } from "../uploads.mts";

const routes: Routes = {
  "POST /uploads/*": async ({ request, url, rest }) => {
    const upload = findUpload(rest);
    const form = await request.formData();
    const file = form.get("file");
    // A signed address has it itself.
    const key = url.searchParams.get("key") ?? form.get("key");
    if (upload?.key !== key) return new Response("Not your place", { status: 403 });
    if (!upload || !file || typeof file === "string") return new Response("No file", { status: 400 });
    const content = Buffer.from(await file.arrayBuffer());
    upload.content = () => content;
    return new Response(null, { status: 204 });
  },

  "GET /uploads/*": ({ rest }) => {
    const upload = findUpload(rest);
    if (!upload?.content) return new Response("No such picture", { status: 404 });
    return new Response(upload.content(), {
      headers: { "content-type": upload.mimeType, "access-control-allow-origin": "*" },
    });
  },
};
export default routes;
