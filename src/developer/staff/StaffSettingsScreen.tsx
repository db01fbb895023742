import { isStackScreen } from "@/navigation/stacks/registry";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Icon } from "@/shared/components/icons/Icon";
import { ListRow } from "@/shared/components/lists/ListRow";
import { StaffScreen } from "./StaffScreen";
import { tools } from "./tools";

/** The way to all that staff can see and change of the running app. */
export const StaffSettingsScreen = () => (
  <StaffScreen scrolls title="Staff settings">
    <Tools />
  </StaffScreen>
);

function Tools() {
  const navigation = useTovoNavigation();
  return tools
    .filter(({ screen }) => isStackScreen(screen))
    .map(({ screen, text, params }) => (
      <ListRow
        key={screen}
        text={text}
        rightElement={<Icon name="right-chevron" size="xl" color="text" />}
        onPress={() => navigation.navigate(screen, params)}
      />
    ));
}
