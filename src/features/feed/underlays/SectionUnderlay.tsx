import type { SectionUnderlay as Underlay } from "@/features/feed/serverTypes";

// TODO(feed underlays)
export const SectionUnderlay = (_: { underlay: Underlay }) => null;
