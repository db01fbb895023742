import { Button } from "@app/minis-legacy-sdk/blocks";
import type { ExtensionData } from "./types";

/** On the pages of products that can be tried on. */
export function Render({ extensionData }: { extensionData?: ExtensionData | null }) {
  const { product, reze } = extensionData ?? {};
  if (product?.miniEnabled?.value !== "true" || reze?.miniEnabled?.value !== "true") return null;
  return <Button size="l" variant="secondary" text="Virtual Try-On" />;
}
