import type { SectionFooter as Footer } from "@/features/feed/serverTypes";

// TODO(feed footers)
export const SectionFooter = (_: { footer: Footer }) => null;
