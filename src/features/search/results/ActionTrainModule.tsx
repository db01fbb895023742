import { EntityType } from "@/analytics/vocabulary";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { VStack } from "@/shared/components/layout/Stack";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule } from "../modular/searchModules";
import { SearchButtonBar } from "./SearchButtonBar";

/** Ways on from the results, as a row of buttons. */
export function ActionTrainModule({ module }: { module: SearchModule<"ActionTrain"> }) {
  const { title, buttons, moduleId, ordinalPosition } = module;
  const { eventLogger } = useModularSearchAnalytics();
  const openUrl = useUrlNavigationHandler();
  return (
    <ScreenWidthContainer testID="ACTION_TRAIN_MODULE">
      <VStack gap="space-12">
        {!!title && <SectionHeader title={title} marginHorizontal="screen-margin" />}
        <SearchButtonBar
          buttons={buttons}
          onButtonPress={({ label, url }, xPos) => {
            eventLogger.onEntityTapped({
              moduleId,
              entityId: label,
              entityType: EntityType.SearchAction,
              position: { ordinal: ordinalPosition, xPos, yPos: 0 },
            });
            void openUrl({ url });
          }}
        />
      </VStack>
    </ScreenWidthContainer>
  );
}
