import { cssOf } from "./cssOf";
import { readTableMessage, tablePage } from "./tablePage";

test("a merchant's table runs no script, wherever it puts one", () => {
  const page = tablePage({
    html: "<table><tr><td onclick='steal()'><script>steal()</script></td></tr></table>",
    baseUrl: 'https://store.example/"><script>steal()</script>',
    fontSize: 15,
    colors: { text: "#000", link: "#00f", background: "#fff" },
  });
  const [trusted = "", rest = ""] = page.split("<meta http-equiv");
  expect(trusted).not.toContain("steal");
  expect(rest).toMatch(/^="Content-Security-Policy" content="default-src 'none'/);
  expect(rest).toContain('<base href="https://store.example/&quot;>');
});

test.each([
  ['{"height":120}', { height: 120 }],
  ['{"link":"https://store.example/sizes"}', { link: "https://store.example/sizes" }],
  ['{"height":"120px","link":7}', {}],
  ["null", {}],
  ["<not ours>", {}],
])("the page says %s", (data, expected) => {
  expect(readTableMessage(data)).toEqual(expected);
});

test("a table's cells take the styles of native views", () => {
  const cell = { width: 100, paddingVertical: 12, borderTopWidth: 0.5, fontWeight: 600, color: "#e3e2e2" };
  expect(cssOf(cell)).toBe(
    "width: 100px; padding-block: 12px; border-top-width: 0.5px; font-weight: 600; color: #e3e2e2;",
  );
});
