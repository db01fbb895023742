import { bundleOf } from "../minis/bundles.mts";
import type { Routes } from "../routes.mts";

const routes: Routes = {
  "GET /minis/bundles/*": ({ rest }) => {
    const bundle = bundleOf(rest.replace(/\.zip$/, ""));
    if (!bundle) return new Response("No such bundle", { status: 404 });
    return new Response(bundle.archive as BodyInit, {
      headers: { "content-type": "application/zip", "access-control-allow-origin": "*" },
    });
  },
};
export default routes;
