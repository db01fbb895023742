import type { AccessibilityRole } from "react-native";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";

export interface ConnectButtonDescriptor {
  name: "tovo" | "gmail" | "outlook";
  title: string;
  icon: IconName;
  /** In points. */
  iconSize?: number;
  isLoading?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/** The providers' lead to their own sign-in pages. */
const roles: Record<ConnectButtonDescriptor["name"], AccessibilityRole> = {
  tovo: "button",
  gmail: "link",
  outlook: "link",
};

interface Props {
  button: ConnectButtonDescriptor;
  isDisabled?: boolean;
}

export const ConnectButton = ({ button, isDisabled }: Props) => (
  <Button
    size="l"
    variant="outlined"
    text={button.title}
    accessibilityRole={roles[button.name]}
    icon={<Icon name={button.icon} sizeInPixels={button.iconSize ?? 20} color="text" />}
    loading={button.isLoading}
    disabled={isDisabled}
    testID={`connect_button_${button.name}`}
    onPress={button.onPress}
  />
);
