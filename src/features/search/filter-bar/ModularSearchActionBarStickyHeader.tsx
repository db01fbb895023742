import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { EntityType } from "@/analytics/vocabulary";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useModularSearch } from "../modular/modularSearch";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import { isRelatedSearchesActionTrainModule } from "../modular/searchModules";
import { SearchButtonBar } from "../results/SearchButtonBar";
import { ResultsFilterBar } from "./ResultsFilterBar";

interface Props {
  /** How far it has moved down; up is negative. */
  offset: SharedValue<number>;
  onHeightChange: (height: number) => void;
}

/** Stays above the results: their filters, and the ways on from the search. */
export function ModularSearchActionBarStickyHeader({ offset, onHeightChange }: Props) {
  const { modules } = useModularSearch();
  const { eventLogger } = useModularSearchAnalytics();
  const openUrl = useUrlNavigationHandler();
  const train = modules.find(isRelatedSearchesActionTrainModule);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }), [offset]);
  return (
    <ReanimatedBox
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex={99}
      paddingTop="space-8"
      backgroundColor="bg-fill"
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
      style={style}
    >
      <ResultsFilterBar />
      {train && (
        <Box paddingBottom="space-8">
          <SearchButtonBar
            buttons={train.buttons}
            onButtonPress={({ label, url }, xPos) => {
              eventLogger.onEntityTapped({
                moduleId: train.moduleId,
                entityId: label,
                entityType: EntityType.SearchTerm,
                position: { ordinal: train.ordinalPosition, xPos, yPos: 0 },
              });
              void openUrl({ url });
            }}
          />
        </Box>
      )}
    </ReanimatedBox>
  );
}
