import { useOnAppStateChange, useOnMiniAppClosed, useTovoActions } from "@app/minis-legacy-sdk";
import { Button } from "@app/minis-legacy-sdk/blocks";
import { openURL } from "@app/minis-sdk";
import { useState } from "react";
import { buildPortalUrl, type ExtensionData, getBrandData } from "./returnsOf";

async function redirectToPortalInExternalBrowser(url: string) {
  try {
    await openURL(url);
  } catch {
    console.warn(`Failed to open URL: ${url}`);
  }
}

/** Leads from an order to the partner's portal, which takes its returns. */
export function Render({ extensionData }: { extensionData?: ExtensionData | null }) {
  const { refetchExtensionData } = useTovoActions();
  useOnMiniAppClosed(() => void refetchExtensionData());
  // The portal is in the browser: whoever comes back may have returned something.
  useOnAppStateChange((state) => {
    if (state === "active") void refetchExtensionData();
  });

  const brand = useBrandData(extensionData);
  if (!brand?.isOffered) return null;
  if (brand.isReturnCreated) return <Button text="Manage returns" disabled />;
  if (!brand.isOrderEligible) return null;
  return (
    <Button
      text="Start a return"
      onPress={() => void redirectToPortalInExternalBrowser(`${buildPortalUrl(brand)}&tovominis=true`)}
    />
  );
}

/** Data that can't be read changes nothing. */
function useBrandData(extensionData: ExtensionData | null | undefined) {
  const read = () => getBrandData(extensionData ?? {});
  const [last, setLast] = useState(() => ({ extensionData, brand: read() }));
  if (last.extensionData !== extensionData) setLast({ extensionData, brand: read() ?? last.brand });
  return last.brand;
}
