import { StoreSectionContainer } from "@/features/store/sections/StoreSectionContainer";
import { useStoreSections } from "@/features/store/sections/useStoreSections";
import { VStack } from "@/shared/components/layout/Stack";

/** What the merchant shows above all products, in the server's order. */
export function StoreScreenSections() {
  const { sections, model } = useStoreSections();
  return (
    <VStack gap="space-32" paddingHorizontal="screen-margin" paddingBottom="space-32">
      {sections.map((section, index) => (
        <StoreSectionContainer key={section.id} section={section} index={index} model={model} />
      ))}
    </VStack>
  );
}
