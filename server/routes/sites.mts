// The web pages that the app leads to: its own site with terms, help and support, and that of the company.
import { html } from "../html.mts";
import type { Routes } from "../routes.mts";

type Page = { title: string; text: string[]; links?: Record<string, string>; asksFor?: string };

const help = "/tovo/?hideHeader=true";
const contact = "/help/tovo-app-help-contact";
const legal = {
  "Terms of service": "/terms-of-service",
  "Privacy policy": "/legal/privacy/app-users",
  "Acceptable use": "/legal/aup",
};

const pages: Record<string, Page> = {
  "/": {
    title: "Tovo",
    text: ["All your shops, carts and packages in one app."],
    links: { Help: help, ...legal },
  },
  "/terms-of-service": {
    title: "Terms of service",
    text: [
      "You may use Tovo to find, buy and follow what you like. Each order is a contract with its store.",
      "Keep your sign-in to yourself. You can delete your account in the app at any time.",
    ],
    links: legal,
  },
  "/tovo-wallet-pass/terms": {
    title: "Terms of the Tovo pass",
    text: ["The pass is yours alone. Show it only where you want to be recognized."],
    links: legal,
  },
  "/legal/privacy/app-users": {
    title: "Privacy policy",
    text: [
      "We keep what we need to show your orders and to find what suits you.",
      "In the app's settings you decide what stores and advertisers learn of you.",
    ],
    links: legal,
  },
  "/legal/aup": {
    title: "Acceptable use",
    text: ["No fakes, no weapons, nothing that hurts people."],
    links: { "Report a violation": "/legal/report-aup-violation" },
  },
  "/legal/report-aup-violation": {
    title: "Report a violation",
    text: ["Tell us what you have seen, and where."],
    asksFor: "What is wrong?",
  },
  "/legal/tools/report-an-issue/order-issue": {
    title: "Report a problem with an order",
    text: ["We ask the store, and answer by mail."],
    asksFor: "What happened?",
  },
  "/help/tovo-app-help-contact": {
    title: "Contact support",
    text: ["We answer by mail, mostly within a day."],
    asksFor: "How can we help?",
  },
  "/support-webview": {
    title: "How can we help?",
    text: ["Tell us what it is about. Someone from our team answers here."],
    asksFor: "Your message",
  },
  "/tovo/": {
    title: "Help center",
    text: ["What is it about?"],
    links: {
      "Add and track orders": "/tovo/delivery-tracking/track-orders",
      "The Tovo promise": "/tovo/delivery-tracking/tovo-promise",
      "Tovo Cash": "/tovo/tovo-cash",
      "Something else": contact,
    },
  },
  "/tovo/tovo-cash": {
    title: "Tovo Cash",
    text: ["What you get back for an order is yours to spend on the next."],
    links: { "All topics": help },
  },
  "/tovo/account-setup/shopping-checkout-sync": {
    title: "Shopping activity sync",
    text: [
      "Stores that you visit know you, fill in your details and keep your cart. Switch it off any time.",
    ],
    links: { "All topics": help },
  },
  "/tovo/delivery-tracking/track-orders": {
    title: "Add and track orders",
    text: ["Connect your mailbox, forward a confirmation, or add a tracking number by hand."],
    links: { "All topics": help },
  },
  "/tovo/delivery-tracking/tovo-promise": {
    title: "The Tovo promise",
    text: ["If an order doesn't come, or comes broken, you get your money back."],
    links: { "All topics": help },
  },
  "/docs/api/tovo-minis": {
    title: "Build a mini",
    text: ["A mini is a small app within Tovo. Start with a template and run it on your phone."],
  },
  "/licenses/android": licences("Android"),
  "/licenses/ios": licences("iOS"),
};

const routes: Routes = Object.fromEntries(
  Object.entries(pages).map(([path, page]) => [
    `GET ${path}`,
    ({ url }) => html(draw(page, url.searchParams.has("text"))),
  ]),
);
export default routes;

function licences(system: string): Page {
  return {
    title: "Open-source licenses",
    text: [
      `Tovo for ${system} is built with the work of many people, who let everybody use it.`,
      "Each package comes with its license, mostly MIT, Apache 2.0 or BSD.",
    ],
  };
}

const form = (label: string) => `<form>
<label for="text">${label}</label><textarea id="text" name="text" rows="4" required></textarea>
<button>Send</button>
</form>`;

const draw = ({ title, text, links = {}, asksFor }: Page, isSent: boolean) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
body { background: #fff; color: #221a3a; font: 17px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 36rem; padding: 1.5rem; }
h1 { font-size: 1.6rem; line-height: 1.2; }
a, label { display: block; padding: .6rem 0; }
textarea, button { border: 1px solid #8886; border-radius: 14px; box-sizing: border-box; font: inherit; padding: .9rem; width: 100%; }
button { background: #4b2fd6; border: 0; color: #fff; font-weight: 600; margin-top: .75rem; }
</style>
<h1>${title}</h1>
${(isSent ? ["Thank you. We'll get back to you."] : text).map((line) => `<p>${line}</p>`).join("\n")}
${asksFor && !isSent ? form(asksFor) : ""}
${Object.entries(links)
  .map(([name, path]) => `<a href="${path}">${name}</a>`)
  .join("\n")}
</html>`;
