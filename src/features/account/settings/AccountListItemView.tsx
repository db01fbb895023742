import type { ReactElement } from "react";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { ListRow } from "@/shared/components/lists/ListRow";
import { AccountActionLabelView } from "./AccountActionLabelView";

export interface AccountListItem {
  text: string;
  /** In place of `text`. */
  textElement?: ReactElement;
  description?: string;
  iconName: IconName;
  /** A short warning. It takes the place of `rightIconName`. */
  badge?: string;
  rightIconName?: IconName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

interface Props {
  item: AccountListItem;
  onPressItem: () => void;
}

/** A row of the account's lists, which stand within the screen's margins. */
export const AccountListItemView = ({ item, onPressItem }: Props) => (
  <ListRow
    text={item.text}
    textElement={item.textElement}
    subtext={item.description}
    iconName={item.iconName}
    iconSize="xl"
    rightElement={
      item.badge ? (
        <AccountActionLabelView label={item.badge} />
      ) : (
        item.rightIconName && <Icon name={item.rightIconName} size="xl" color="text" />
      )
    }
    hideGutters
    accessibilityLabel={item.accessibilityLabel}
    accessibilityHint={item.accessibilityHint}
    testID={item.testID}
    onPress={onPressItem}
  />
);
