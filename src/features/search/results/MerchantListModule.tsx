import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { ModuleShelf } from "./ModuleShelf";
import { type MerchantModuleProps, ResultMerchantCard } from "./ResultMerchantCard";

export function MerchantListModule({ module, pageType }: MerchantModuleProps<"MerchantList">) {
  const { cardWidth } = useCardWidth("SHELF");
  const { navigateToStore } = useNavigateToStore();
  return (
    <ModuleShelf
      title={module.title}
      data={module.shops}
      keyExtractor={({ id }) => id}
      renderItem={({ item: reze, index }) => (
        <ResultMerchantCard
          module={module}
          reze={reze}
          xPos={index}
          yPos={0}
          width={cardWidth}
          onPress={() => navigateToStore({ source: pageType, params: { rezeId: reze.id } })}
        />
      )}
    />
  );
}
