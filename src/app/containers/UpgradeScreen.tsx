import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { UpgradeView } from "./UpgradeView";

/** For pages that need a newer version of the app. */
export function UpgradeScreen() {
  const navigation = useTovoNavigation();
  return <UpgradeView onClose={navigation.canGoBack() ? navigation.goBack : undefined} />;
}
