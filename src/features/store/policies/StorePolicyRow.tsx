import { Icon } from "@/shared/components/icons/Icon";
import { ListRow, type ListRowProps } from "@/shared/components/lists/ListRow";

interface Props
  extends Pick<ListRowProps, "iconName" | "iconColor" | "iconSize" | "paddingVertical" | "testID"> {
  title: string;
  onPress: () => void;
}

/** Leads to something that a store says about itself. */
export const StorePolicyRow = ({ title, ...row }: Props) => (
  <ListRow
    text={title}
    textVariant="bodyTitleLarge"
    accessibilityRole="button"
    rightElement={<Icon name="bold-right-chevron" color="text" />}
    {...row}
  />
);
