import { Button } from "@app/minis-legacy-sdk";
import { theme } from "./theme";

interface Props {
  text: string;
  onPress: () => void;
  /** Default "primary", which is white. */
  bg?: "primary" | "secondary";
  disabled?: boolean;
}

export const ActionButton = ({ bg = "primary", ...props }: Props) => (
  <Button
    {...props}
    variant={bg}
    size="l"
    style={{ borderRadius: theme.borderRadii.actionButton, paddingVertical: theme.spacing.actionButton }}
  />
);
