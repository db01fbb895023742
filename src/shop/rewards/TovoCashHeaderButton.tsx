import type { ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";

interface Props {
  variant: "pill";
  style?: ReanimatedBoxProps["style"];
}

/** TODO(rewards): the balance, for the users who can earn rewards. */
export const TovoCashHeaderButton = (_: Props) => null;
