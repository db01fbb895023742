import type { TextStyleProps } from "@app/theme-kit";
import { createContext, type ReactNode, type Ref, useContext } from "react";
import { type HostInstance, Text as PlatformText, type TextProps as PlatformTextProps } from "react-native";
import { grownInBrowser } from "@/platform/fontScale";
import { type MinisTheme, useResolver } from "../theme/theme";

type TokenProps = TextStyleProps<MinisTheme>;

export interface TextProps extends Omit<PlatformTextProps, keyof TokenProps>, TokenProps {
  ref?: Ref<HostInstance>;
}

const InsideText = createContext(false);

const standard = { variant: "bodyLarge", color: "text" } as const;

/**
 * Text in a variant and colour of the theme, "bodyLarge" and "text" unless told otherwise. A text inside another
 * keeps what it does not change.
 *
 * @noUseSignals
 */
export function Text(props: TextProps) {
  const isInside = useContext(InsideText);
  const resolved = useResolver().text(props, isInside ? undefined : standard);
  const text = <PlatformText {...grownInBrowser(resolved)} />;
  return isInside || isPlain(props.children) ? text : <InsideText value={true}>{text}</InsideText>;
}

const isPlain = (children: ReactNode) => typeof children === "string" || typeof children === "number";
