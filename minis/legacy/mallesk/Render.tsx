import { useOnAppStateChange, useOnMiniAppClosed, useTovoActions } from "@app/minis-legacy-sdk";
import { Button } from "@app/minis-legacy-sdk/blocks";
import { PARTNERS } from "@app/minis-platform/partners";
import { canOpenURL, openURL, showAlert } from "@app/minis-sdk";

interface ExtensionData {
  reze?: {
    /** "OFF", "BUTTON" or "NATIVE". */
    integrationMode?: { value?: string } | null;
    mycorvaneDomain?: { host?: string } | null;
  } | null;
  order?: {
    id?: string;
    email?: string | null;
    /** JSON of a record that has something in it once there is a return. */
    returns?: { value?: string } | null;
  } | null;
}

export function getReturnUrl(
  host: string | undefined,
  orderId: string | undefined,
  email: string | null | undefined,
) {
  // Encoded: a "+" in an address would otherwise arrive as a space.
  const [rezeName, order, customerEmail] = [host, orderId, email].map((value) =>
    encodeURIComponent(value ?? ""),
  );
  return `${PARTNERS.mallesk}/api/tovomini/start?rezeName=${rezeName}&orderId=${order}&customerEmail=${customerEmail}`;
}

async function openUrl(url: string) {
  try {
    if (await canOpenURL(url)) return await openURL(url);
  } catch (error) {
    // Web addresses count as openable, even on a phone without a browser.
    console.warn("The returns portal didn't open:", error);
  }
  showAlert({ title: `Don't know how to open this URL: ${url}` });
}

/** Leads from an order to the partner's portal, which takes its returns. */
export function Render({ extensionData }: { extensionData?: ExtensionData | null }) {
  const { refetchExtensionData } = useTovoActions();
  useOnMiniAppClosed(() => void refetchExtensionData());
  // The portal is in the browser: whoever comes back may have returned something.
  useOnAppStateChange((state) => {
    if (state === "active") void refetchExtensionData();
  });

  const { reze, order } = extensionData ?? {};
  if (reze?.integrationMode?.value !== "BUTTON") return null;
  const returns: object | null = JSON.parse(order?.returns?.value ?? "{}");
  return (
    <Button
      text={Object.keys(returns ?? {}).length > 0 ? "Manage returns" : "Start a return"}
      onPress={() => void openUrl(getReturnUrl(reze.mycorvaneDomain?.host, order?.id, order?.email))}
    />
  );
}
