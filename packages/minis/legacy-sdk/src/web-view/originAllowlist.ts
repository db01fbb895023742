import { escapeRegExp } from "es-toolkit/string/escapeRegExp";
import { parseUrl } from "@/core/url";

const matches = (pattern: string, text: string) =>
  new RegExp(`^${pattern.split("*").map(escapeRegExp).join(".*")}$`, "s").test(text);

/**
 * Whether a page of that address may be shown. Patterns such as "https://*.shop.example" speak of the whole origin,
 * those with a path also of what follows it; a "*" stands for anything.
 */
export function isAllowed(url: string, originAllowlist: readonly string[]) {
  if (/^about:(blank|srcdoc)$/.test(url)) return true;
  const { protocol, host } = parseUrl(url);
  // As browsers read it: without a user's name, which could pass for the host.
  const [, rest = ""] = /^[^:]*:[/\\]*[^/\\?#]*(.*)$/s.exec(url) ?? [];
  return originAllowlist.some((pattern) => {
    const [, origin = "", path = ""] = /^((?:[^/]*:\/\/)?[^/]*)(.*)$/s.exec(pattern) ?? [];
    if (!matches(origin, `${protocol}//${host}`)) return false;
    return path.length < 2 || matches(path, rest);
  });
}
