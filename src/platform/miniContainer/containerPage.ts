import type { MiniWrapperProps } from "./types.ts";

/** As a script's value, whatever texts it holds. */
const scriptOf = (value: unknown) => JSON.stringify(value).replaceAll("<", "\\u003c");

/** The page that a mini's bundle runs in. The bundle finds what it was opened with, and the channel to the app. */
export const containerPage = ({
  bundleUrl,
  ...mini
}: Omit<MiniWrapperProps, "style" | "testID">) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>
<script>
globalThis.mini = ${scriptOf(mini)};
globalThis.minisChannel = {
  post: (channel, message) => ReactNativeWebView.postMessage(JSON.stringify({ channel, message })),
  listen(channel, heard) {
    const hear = ({ data }) => {
      const sent = typeof data === "string" && JSON.parse(data);
      if (sent.channel === channel) heard(sent.message);
    };
    addEventListener("message", hear);
    return () => removeEventListener("message", hear);
  },
};
const bundle = document.createElement("script");
bundle.src = ${scriptOf(bundleUrl)};
document.body.append(bundle);
</script>`;
