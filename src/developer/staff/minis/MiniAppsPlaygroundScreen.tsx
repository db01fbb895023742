import { miniLoaders } from "@/features/minis/catalogue";
import { Icon } from "@/shared/components/icons/Icon";
import { ListRow } from "@/shared/components/lists/ListRow";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { StaffScreen } from "../StaffScreen";

/** Opens any of the minis that come with the app. */
export function MiniAppsPlaygroundScreen() {
  const navigateToMini = useNavigateToMini();
  return (
    <StaffScreen scrolls title="Minis">
      {Object.keys(miniLoaders).map((handle) => (
        <ListRow
          key={handle}
          text={handle}
          rightElement={<Icon name="right-chevron" size="xl" color="text" />}
          onPress={() => void navigateToMini({ id: handle })}
        />
      ))}
    </StaffScreen>
  );
}
