import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { UpgradeView } from "./UpgradeView";

/** For pages that need a newer version of the app. */
export function UpgradeScreen() {
  const navigation = useTovoNavigation();
  return (
    <PerformanceMeasureView>
      <UpgradeView onClose={navigation.canGoBack() ? navigation.goBack : undefined} />
    </PerformanceMeasureView>
  );
}
