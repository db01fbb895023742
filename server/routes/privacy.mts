// The privacy site's page on which people take back that what is known of them may be sold for ads.
import { html } from "../html.mts";
import { privacyOf } from "../privacySettings.mts";
import type { Routes } from "../routes.mts";
import { ownerOf } from "../sessions.mts";

const PAGE = "/ads-sharing/opt-out/new";

const routes: Routes = {
  [`GET ${PAGE}`]: () =>
    page(`<p>We share what you look at and buy with ad partners. Tell us your email address, and we stop.</p>
<form method="post">
  <label>Email <input name="email" type="email" autocomplete="email" required></label>
  <button>Opt out</button>
</form>`),

  [`POST ${PAGE}`]: async ({ request }) => {
    const email = new URLSearchParams(await request.text()).get("email") ?? "";
    const owner = ownerOf(email.trim().toLowerCase());
    if (owner) privacyOf(owner).dataSharingOptOut = true;
    // The same for everybody: the page doesn't tell who has an account.
    return page("<p>Thank you. From now on we share nothing that belongs to this address.</p>");
  },
};
export default routes;

const page = (body: string) =>
  html(`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Your data and ads</title>
<style>
body { font: 17px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 24rem; padding: 3rem 1.5rem; }
input, button { border: 1px solid #b9b3c9; border-radius: 14px; box-sizing: border-box; font: inherit; margin: 8px 0; padding: 14px; width: 100%; }
button { background: #4b2fd6; border: 0; color: #fff; }
</style>
<h1>Your data and ads</h1>
${body}`);
