import { Button, type ButtonProps } from "@app/minis-legacy-sdk";

/** One of a few ways on. */
export const LargeButton = (props: Pick<ButtonProps, "text" | "leftIcon" | "onPress">) => (
  <Button variant="tertiary" size="l" {...props} />
);
