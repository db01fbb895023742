/** A value, or one for each window width: the widest breakpoint named that the window reaches counts. */
export type Responsive<Theme extends KitTheme, Value> =
  Value | { readonly [Name in keyof Theme["breakpoints"]]?: Value };

type PerBreakpoint<Value> = Value | { readonly [breakpoint: string]: Value | undefined };

export interface KitTextVariant {
  readonly fontFamily: string;
  readonly fontSize: PerBreakpoint<number>;
  readonly lineHeight: PerBreakpoint<number>;
  readonly letterSpacing?: PerBreakpoint<number>;
}

/** What the kit needs to know of a theme. The names inside each table are the theme's own. */
export interface KitTheme {
  readonly type: "light" | "dark";
  readonly colors: { readonly [token: string]: string };
  readonly spacing: { readonly [token: string]: number | "auto" };
  readonly borderRadii: { readonly [token: string]: number };
  readonly textVariants: { readonly [name: string]: KitTextVariant };
  /** Window widths in points from which each breakpoint holds, in rising order. */
  readonly breakpoints: { readonly [name: string]: number };
  /** Where each weight is a font of its own: a text's `fontWeight` picks the font instead. */
  readonly fontOfWeight?: { readonly [weight: string]: string };
}
