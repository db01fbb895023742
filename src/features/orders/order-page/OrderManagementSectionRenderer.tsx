import { type ReactNode, useEffect } from "react";
import { extractVariantFromGid } from "@/features/feed/ids";
import { log } from "@/observability/metrics";

/** What draws a section, by the variant that its id names. */
export interface SectionRenderers {
  readonly [variant: string]: () => ReactNode;
}

interface Props {
  section: { id: string };
  pageViewUuid: string;
  renderElements?: SectionRenderers;
  renderFallback: () => ReactNode;
}

/** Draws a section of the order page with what the page has for its variant. */
export function OrderManagementSectionRenderer({
  section,
  pageViewUuid,
  renderElements = {},
  renderFallback,
}: Props) {
  const variant = extractVariantFromGid(section.id);
  const render = variant && Object.hasOwn(renderElements, variant) ? renderElements[variant] : undefined;
  const unsupported = variant && !render ? variant : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a section, however often the page is seen.
  useEffect(() => {
    if (!unsupported) return;
    log("Variant not supported by feed", { variant: unsupported, sectionId: section.id, pageViewUuid });
  }, [unsupported, section.id]);
  return (render ?? renderFallback)();
}
