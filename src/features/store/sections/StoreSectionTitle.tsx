import { SectionHeader } from "@/shared/components/section-header/SectionHeader";

/** Over the contents of a section that has one. */
export const StoreSectionTitle = ({ title }: { title?: string | null }) =>
  title ? (
    <SectionHeader title={title} titleVariant="sectionTitle" titleMaxLines={2} paddingBottom="space-12" />
  ) : null;
