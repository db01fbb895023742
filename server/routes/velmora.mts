// The offer service that Velmora's mini asks.
import type { Routes } from "../routes.mts";
import { drawPicture, picture } from "../samples/pictures.mts";
import { type Acceptance, accept, settingsFor } from "../velmora.mts";

picture("velmora-no-image", "centred", 210, ["gift"], "No picture");

const routes: Routes = {
  "POST /velmora/tovo-mini/ty/v1/offer": async ({ request }) => {
    const { order_id } = (await request.json()) as { order_id?: string };
    return Response.json(settingsFor(order_id?.split("/").at(-1) ?? ""));
  },
  "POST /velmora/tovo-mini/ty/v1/accept": async ({ request, url }) =>
    Response.json(accept((await request.json()) as Acceptance, url.origin)),
  "GET /velmora/content/*": () =>
    new Response(drawPicture("velmora-no-image", 1080), { headers: { "content-type": "image/svg+xml" } }),
};
export default routes;
