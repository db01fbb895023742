import type { SectionFooterProps } from "@/features/feed/registry";

// TODO(cart): the footer
export const SectionCartFooter = (_: SectionFooterProps<"SectionCartFooter">) => null;
