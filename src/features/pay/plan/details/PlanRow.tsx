import { Icon } from "@/shared/components/icons/Icon";
import { ListRow } from "@/shared/components/lists/ListRow";

interface Props {
  text: string;
  subtext?: string;
  onPress: () => void;
}

/** A row of the plan's page that leads somewhere. */
export const PlanRow = (props: Props) => (
  <ListRow
    hideGutters
    {...props}
    rightElement={<Icon name="bold-right-chevron" color="text-tertiary" size="m" />}
  />
);
