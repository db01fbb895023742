import { memo } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { StillPage } from "@/platform/webPage";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";

const POLICY =
  "default-src 'none'; style-src 'unsafe-inline'; img-src https: data: blob:; upgrade-insecure-requests";

// Without a width of their own, pages come as small as on a desk. A mail's own looks win over these.
const HEAD = `
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { margin: 16px 20px; font-family: system-ui, sans-serif; }</style>
`;

const nothing = () => undefined;

/** A page from strangers: it may show its own looks and safe pictures, and runs nothing. A pressed link opens beside it. */
export const WebViewWithCSP = memo(function WebViewWithCSP({ source }: { source: string }) {
  const openInAppLink = useOpenInAppLink();
  return (
    <StillPage
      html={HEAD + source}
      url="about:blank"
      applicationName={getWebviewUserAgent()}
      onLoad={nothing}
      openLink={openInAppLink}
    />
  );
});
