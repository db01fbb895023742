import { Fragment } from "react";
import { ScrollView } from "react-native";
import type { IconName } from "@/shared/components/icons/types";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";
import type { ColorToken } from "@/shared/components/theme/theme";

export const LIST_SHEET_ROW_TEST_ID = "LIST_SHEET_ROW";
export const LIST_SHEET_DIVIDER_TEST_ID = "LIST_SHEET_DIVIDER";

export interface ListSheetRow {
  text: string;
  onPress: () => void;
  iconName?: IconName;
  iconColor?: ColorToken;
  /** In place of the icon. */
  logoImage?: ImageRecord | null;
  /** Of the text; "text-critical" for what cannot be undone. */
  color?: ColorToken;
  disabled?: boolean;
}

export const ListSheetRows = ({ rows }: { rows: readonly ListSheetRow[] }) => (
  <ScrollView bounces={false} style={{ flexGrow: 0 }}>
    {rows.map(({ color, ...row }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may say the same
      <Fragment key={index}>
        {index > 0 && (
          <Divider
            variant="list_divider"
            marginHorizontal="screen-margin"
            testID={LIST_SHEET_DIVIDER_TEST_ID}
          />
        )}
        <ListRow {...row} textColor={color} testID={LIST_SHEET_ROW_TEST_ID} />
      </Fragment>
    ))}
  </ScrollView>
);
