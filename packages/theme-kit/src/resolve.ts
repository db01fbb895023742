import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { boxProps, type Kind, textProps } from "./props";
import type { KitTextVariant, KitTheme } from "./theme";

type Props = { readonly [name: string]: unknown };
type Style = ViewStyle & TextStyle;

/** Measured sizes make new styles without end; past this many the store starts again. */
const MAX_KEPT_STYLES = 3000;

/**
 * Turns token props into styles for one theme at one breakpoint. Equal props give the identical style object,
 * for every component: nothing is built twice, and React Native sees at once that nothing changed.
 */
export class Resolver {
  private readonly reached: string[];
  private readonly boxStyles = new Map<string, Style>();
  private readonly textStyles = new Map<string, Style>();

  constructor(
    readonly theme: KitTheme,
    readonly breakpoint: string,
  ) {
    const names = Object.keys(theme.breakpoints);
    this.reached = names.slice(0, names.indexOf(breakpoint) + 1).reverse();
  }

  /** The value for the current window width; a plain value is its own. */
  pick(value: unknown) {
    if (typeof value !== "object" || value === null) return value;
    const named = value as Props;
    for (const name of this.reached) if (named[name] !== undefined) return named[name];
    for (const name in this.theme.breakpoints) if (name in named) return undefined;
    return value;
  }

  /** A view's props, with the token props turned into its style. */
  box(props: object) {
    return this.resolve(props as Props, boxProps, this.boxStyles, undefined);
  }

  /** The same for a text; `standard` holds the variant and colour of one that names none. */
  text(props: object, standard?: Props) {
    return this.resolve(props as Props, textProps, this.textStyles, standard);
  }

  /** The style of one text variant, for views that are no themed text. */
  textVariant(name: string): TextStyle {
    return this.text({ variant: name }).style as TextStyle;
  }

  private resolve(
    props: Props,
    kinds: Map<string, Kind>,
    styles: Map<string, Style>,
    standard: Props | undefined,
  ) {
    const rest: { [name: string]: unknown } = {};
    let key = "";
    for (const name in props) {
      const value = props[name];
      if (!kinds.has(name)) rest[name] = value;
      else if (value != null) key += `${name}:${this.keyOf(value)};`;
    }
    for (const name in standard) if (props[name] == null) key += `${name}:${standard[name]};`;
    if (key === "") return rest;

    let style = styles.get(key);
    if (!style) {
      style = StyleSheet.create({ made: this.build({ ...standard, ...present(props) }, kinds) }).made;
      if (styles.size >= MAX_KEPT_STYLES) styles.clear();
      styles.set(key, style);
    }
    rest.style = rest.style ? [style, rest.style] : style;
    return rest;
  }

  private keyOf(value: unknown) {
    const picked = this.pick(value);
    return typeof picked === "object" ? JSON.stringify(picked) : picked;
  }

  private build(props: Props, kinds: Map<string, Kind>): Style {
    const { colors, spacing, borderRadii, textVariants, fontOfWeight } = this.theme;
    const style: { [name: string]: unknown } = {};
    const variant = textVariants[this.pick(props.variant) as string];
    if (variant && kinds.has("variant")) this.addVariant(style, variant);

    for (const name in props) {
      const value = this.pick(props[name]) as string;
      if (value === undefined) continue;
      switch (kinds.get(name)) {
        case "plain":
          style[name] = value;
          break;
        case "spacing":
          style[name] = spacing[value];
          break;
        case "color":
          style[name] = colors[value];
          break;
        case "radius":
          style[name] = borderRadii[value];
          if (Platform.OS === "ios") style.borderCurve = this.curveOf(borderRadii[value]);
          break;
        case "weight":
          if (fontOfWeight?.[value]) style.fontFamily = fontOfWeight[value];
          else style.fontWeight = value;
          break;
      }
    }
    return style;
  }

  private addVariant(style: { [name: string]: unknown }, variant: KitTextVariant) {
    for (const [name, value] of Object.entries(variant)) {
      const picked = this.pick(value);
      if (picked !== undefined) style[name] = picked;
    }
    if (Platform.OS === "android") {
      style.includeFontPadding = false;
      style.textAlignVertical = "center";
    }
  }

  /** Pills and circles keep plain corners: smooth ones would dent them. */
  private curveOf(radius: number | undefined) {
    return radius === Math.max(...Object.values(this.theme.borderRadii)) ? "circular" : "continuous";
  }
}

function present(props: Props) {
  return Object.fromEntries(Object.entries(props).filter(([, value]) => value != null));
}
