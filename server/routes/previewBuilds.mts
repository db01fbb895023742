import { escapeHtml, html } from "../html.mts";
import type { Routes } from "../routes.mts";

/** Where an installer would be. */
const routes: Routes = {
  "GET /preview-builds/*": ({ rest }) =>
    html(
      `<!doctype html><title>Preview build</title><h1>The newest preview build for ${escapeHtml(rest)}</h1>`,
    ),
};
export default routes;
