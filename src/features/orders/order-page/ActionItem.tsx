import { Icon } from "@/shared/components/icons/Icon";
import { iconsMap } from "@/shared/components/icons/iconsMap";
import type { IconName } from "@/shared/components/icons/types";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";

interface Props {
  label: string;
  onPress: () => void;
  /** As the server names it. Unknown ones are left out. */
  icon?: string | null;
  skipDivider?: boolean;
  testID?: string;
}

const isIconName = (name: string | null | undefined): name is IconName =>
  !!name && Object.hasOwn(iconsMap, name);

/** A row of the order page that leads somewhere. */
export const ActionItem = ({ label, onPress, icon, skipDivider = false, testID }: Props) => (
  <>
    {!skipDivider && <Divider variant="list_divider" marginHorizontal="screen-margin" />}
    <ListRow
      testID={testID}
      text={label}
      iconName={isIconName(icon) ? icon : undefined}
      rightElement={<Icon name="bold-right-chevron" color="text" size="xl" />}
      onPress={onPress}
    />
  </>
);
