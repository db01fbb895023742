import type { BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";

/** What sets the account page's cards off from the page. */
export const AccountCardFrame = (props: BoxProps) => (
  <ElevatedBox shadow="xs" borderRadius="radius-20" borderWidth={0.5} borderColor="border-image" {...props} />
);
