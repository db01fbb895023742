/*
 * Turns the name of a variant into colours and perhaps an icon, and draws the SDK's badge with
 * them.
 */
import { BadgeView } from "@app/minis-sdk";
import type { ComponentProps } from "react";

type BadgeViewProps = ComponentProps<typeof BadgeView>;
type BadgeLook = Pick<BadgeViewProps, "backgroundColor" | "color" | "icon">;

/**
 * The satisfies clause checks every look against the badge's props, while the keys stay literal
 * and make up BadgeVariant.
 */
export const badgeVariantProps = {
  saleFilled: { backgroundColor: "bg-fill-critical", color: "text-fixed-light", icon: "tag-filled" },
  discountFilled: { backgroundColor: "bg-fill-caution", color: "text-caution", icon: "sparkle-single" },
  discountText: { backgroundColor: "transparent", color: "text-caution", icon: "sparkle-single" },
  merchandisingText: { backgroundColor: "transparent", color: "text-brand" },
  visitStoreText: { backgroundColor: "transparent", color: "text-tertiary" },
  quantityFilled: { backgroundColor: "bg-fill-fixed-light", color: "text-fixed-dark" },
  sponsored: { backgroundColor: "text-shadow-30", color: "text-fixed-light" },
  priceFilled: { backgroundColor: "text-shadow-30", color: "text-fixed-light" },
  default: { backgroundColor: "bg-fill-secondary", color: "text-brand" },
} as const satisfies { [variant: string]: BadgeLook };

export type BadgeVariant = keyof typeof badgeVariantProps;

/**
 * Colours and icon are left out, as they belong to the variant.
 */
interface BadgeProps extends Omit<BadgeViewProps, keyof BadgeLook> {
  variant?: BadgeVariant;
}

/** The small pill on pictures and beside prices. A variant that partners made up looks like the default. */
export function Badge({ variant = "default", ...props }: BadgeProps) {
  // A plain lookup of "constructor" would find what all objects inherit instead of undefined, and
  // the default wouldn't step in.
  const look = Object.hasOwn(badgeVariantProps, variant) ? badgeVariantProps[variant] : undefined;
  // The look comes last, so it wins over colours that untyped callers pass along.
  return <BadgeView {...props} {...(look ?? badgeVariantProps.default)} />;
}
