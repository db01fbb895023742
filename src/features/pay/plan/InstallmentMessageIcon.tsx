import { Icon } from "@/shared/components/icons/Icon";
import { InstallmentIconType } from "./installmentMessages";

const icons = {
  [InstallmentIconType.Success]: { name: "checkmark-circle-filled", color: "text-brand" },
  [InstallmentIconType.Warning]: { name: "exclamation-circle-filled", color: "text-placeholder" },
  [InstallmentIconType.Error]: { name: "exclamation-circle-filled", color: "text-critical" },
  [InstallmentIconType.Attention]: { name: "exclamation-circle-filled", color: "text-brand" },
  [InstallmentIconType.Upcoming]: { name: "solid-circle", color: "text-placeholder" },
} as const;

interface Props {
  iconType: InstallmentIconType;
  /** In points. */
  size?: number;
}

export const InstallmentMessageIcon = ({ iconType, size = 16 }: Props) => (
  <Icon {...icons[iconType]} sizeInPixels={size} />
);
