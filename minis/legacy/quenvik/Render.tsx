import { useExtensionTovoActions } from "@app/minis-legacy-sdk";
import { BundleSelector } from "@app/minis-legacy-sdk/blocks";
import { useEffect, useEffectEvent, useState } from "react";
import { type Bundle, type ExtensionData, lineItemAttributesOf, readBundle } from "./selection";

/** On the page of a bundle: what it is made of, with a choice for each part. */
export function Render({ extensionData }: { extensionData: ExtensionData }) {
  const { updateLineItemAttributes } = useExtensionTovoActions();
  const [bundle, setBundle] = useState(() => readBundle(extensionData));
  const attach = useEffectEvent((chosen: Bundle) =>
    updateLineItemAttributes({ lineItemAttributes: lineItemAttributesOf(chosen) }),
  );
  useEffect(() => {
    if (bundle) void attach(bundle);
  }, [bundle]);

  if (!bundle?.items.length) return null;
  return <BundleSelector items={bundle.items} onChange={(items) => setBundle({ ...bundle, items })} />;
}
