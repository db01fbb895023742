import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import { IconBadge } from "./IconBadge";

const logos = new Map<string, IconName>([
  ["facebook", "tovo-facebook"],
  ["google", "google-logo-colored"],
  ["gmail", "google-logo-colored"],
  ["instagram", "tovo-instagram"],
  ["outlook", "outlook-logo"],
  ["amazon", "amazon-logo"],
  ["amazonprime", "amazon-prime-logo"],
]);

interface Props {
  clientName?: string | null;
  size?: IconSize;
}

/** The logo of a service that the app has one of; else nothing. */
export function ClientLogo({ clientName, size }: Props) {
  const icon = logos.get(clientName?.toLowerCase() ?? "");
  return icon ? <IconBadge icon={icon} size={size} /> : null;
}
