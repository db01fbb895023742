import type { GestureResponderEvent } from "react-native";
import { SettingsSectionItem } from "./SettingsSectionItem";
import { SettingsToggleItem } from "./SettingsToggleItem";

export enum SettingsItemType {
  /** Says something, and may take a press. */
  info = 0,
  /** Is on or off. */
  toggle = 1,
  /** Leads to another screen. */
  section = 2,
  /** Its list draws it. */
  custom = 3,
}

interface Row<Id> {
  id: Id;
  label: string;
  description?: string;
  disabled?: boolean;
}

type SettingsItemProps<Id = string> =
  | (Row<Id> & { type: SettingsItemType.info; onPress?: (event: GestureResponderEvent) => void })
  | (Row<Id> & {
      type: SettingsItemType.toggle;
      toggled?: boolean;
      toggleTestID?: string;
      /** Gets the new value. After a promise the row shows `toggled`, whatever came of it. */
      onPress?: (id: Id, checked: boolean) => void | Promise<void>;
      onToggleValueChange?: (checked: boolean) => void;
    })
  | (Row<Id> & {
      type: SettingsItemType.section;
      onPress?: (id: Id, event: GestureResponderEvent) => void;
    })
  | (Row<Id> & { type: SettingsItemType.custom });

/** One row of a list of settings. */
export function SettingsItem<Id = string>(item: SettingsItemProps<Id>) {
  const { id, label, description, disabled } = item;
  const row = { label, description, disabled };
  switch (item.type) {
    case SettingsItemType.info:
      return <SettingsSectionItem {...row} onPress={item.onPress} />;
    case SettingsItemType.toggle:
      return (
        <SettingsToggleItem
          {...row}
          toggled={item.toggled}
          toggleTestID={item.toggleTestID}
          onPress={(checked) => item.onPress?.(id, checked)}
          onToggleValueChange={item.onToggleValueChange}
        />
      );
    case SettingsItemType.section:
      return <SettingsSectionItem {...row} canNavigate onPress={(event) => item.onPress?.(id, event)} />;
    default:
      return null;
  }
}
