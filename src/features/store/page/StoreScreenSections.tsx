import { StoreSection } from "@/features/store/sections/StoreSection";
import { useStoreScreenContext } from "./context";
import { StoreProducts } from "./StoreProducts";

/** What the merchant shows above all products, in the server's order. */
// TODO(store): the other kinds of sections, and the layout that each one asks for.
export function StoreScreenSections() {
  const { sections } = useStoreScreenContext();
  return sections.value.map(
    (section, index) =>
      section.__typename === "ProductsSection" && (
        <StoreSection key={section.id} section={section} sectionYPosition={index}>
          <StoreProducts section={section} />
        </StoreSection>
      ),
  );
}
