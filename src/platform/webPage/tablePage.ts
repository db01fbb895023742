export interface TableLook {
  fontSize: number;
  colors: { text: string; link: string; background: string };
  /** Comes after the page's own rules. */
  css?: string;
}

interface Options extends TableLook {
  /** The table alone. */
  html: string;
  /** Relative links and pictures are found from there. */
  baseUrl?: string;
}

interface TableMessage {
  height?: number;
  link?: string;
}

// It stands before the page's policy, which lets no script run that comes after it.
const SCRIPT = `
const send = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
addEventListener("DOMContentLoaded", () => {
  const table = document.getElementById("table");
  new ResizeObserver(() => send({ height: Math.ceil(table.getBoundingClientRect().height) })).observe(table);
});
addEventListener("click", (event) => {
  const link = event.target.closest("a");
  if (!link) return;
  event.preventDefault();
  send({ link: link.href });
}, true);`;

const POLICY =
  "default-src 'none'; img-src https: http: data:; style-src 'unsafe-inline'; form-action 'none'";

const escaped = (text: string) => text.replaceAll("&", "&amp;").replaceAll('"', "&quot;");

/** A page with a merchant's table and nothing else. It tells how high it is and which link was pressed. */
export const tablePage = ({ html, baseUrl, fontSize, colors, css = "" }: Options) => `<!doctype html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<script>${SCRIPT}</script>
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
${baseUrl ? `<base href="${escaped(baseUrl)}">` : ""}
<style>
html { font-size: ${fontSize}px; }
body { margin: 0; font-family: system-ui, sans-serif; color: ${colors.text}; }
#table { overflow-x: auto; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 0.3em; text-align: left; background: ${colors.background}; color: ${colors.text}; }
td { border: 1px solid ${colors.background}; }
th { border: 1px solid transparent; }
a { color: ${colors.link}; text-decoration: none; }
img { max-width: 100%; }
${css}
</style></head>
<body><div id="table">${html}</div></body></html>`;

/** What the page has said; nothing for what isn't its own. */
export function readTableMessage(data: string): TableMessage {
  try {
    const { height, link } = JSON.parse(data) ?? {};
    return {
      height: Number.isFinite(height) && height >= 0 ? height : undefined,
      link: typeof link === "string" ? link : undefined,
    };
  } catch {
    return {};
  }
}
