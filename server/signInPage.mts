// Another site's sign-in page, with a link for each way it can end. Below the page's own address, "complete" is
// asked for what that way leads to.
import { escapeHtml, html } from "./html.mts";

type Content = {
  title: string;
  email: string;
  /** The links' texts by the value that "complete" gets for `as`. */
  ways: Record<string, string>;
};

export function signInPage({ pathname, searchParams }: URL, { title, email, ways }: Content) {
  const links = Object.entries(ways).map(([as, text]) => {
    const query = new URLSearchParams(searchParams);
    query.set("as", as);
    query.set("email", email);
    return `<a href="${pathname}/complete?${escapeHtml(query.toString())}">${escapeHtml(text)}</a>`;
  });
  return html(page(title, links.join("")));
}

const page = (title: string, body: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Sign in</title>
<style>
body { font: 17px system-ui, sans-serif; margin: 0 auto; max-width: 24rem; padding: 3rem 1.5rem; }
a { background: #f1eff6; border-radius: 14px; color: #221a3a; display: block; margin: 12px 0; padding: 16px; text-align: center; text-decoration: none; }
a:first-of-type { background: #4b2fd6; color: #fff; }
</style>
<h1>${escapeHtml(title)}</h1>
${body}`;
