import type { SectionFooterProps } from "@/features/feed/registry";

// TODO(cart footer)
export const SectionCartFooter = (_: SectionFooterProps<"SectionCartFooter">) => null;
