import { useTheme } from "@app/minis-sdk";
import { type ComponentType, createContext, type RefObject, useContext } from "react";
import {
  type FlatList,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  SectionList,
} from "react-native";

export type ScrollingBody = FlatList | ScrollViewInstance | SectionList;

/** What a body knows of the sheet around it. */
export const SheetContext = createContext({
  /** At its upper place. Elsewhere the finger that would scroll the body draws the sheet up. */
  isRaised: true,
  positionOne: 0,
});

interface SheetBodyProps {
  // biome-ignore lint/suspicious/noExplicitAny: lists take items of any kind.
  Body: ComponentType<any>;
  scrollRef: RefObject<ScrollingBody | null>;
  onScroll: ScrollViewProps["onScroll"];
  /** They replace all others. */
  bodyProps: object;
}

export function SheetBody({ Body, scrollRef, onScroll, bodyProps }: SheetBodyProps) {
  const { type, colors } = useTheme();
  const { isRaised, positionOne } = useContext(SheetContext);
  const isList = Body !== ScrollView && Body !== SectionList;
  return (
    <Body
      ref={scrollRef}
      style={{
        flex: 1,
        marginBottom: isList ? positionOne : undefined,
        backgroundColor: colors["backgrounds-regular"],
      }}
      indicatorStyle={type === "dark" ? "white" : "black"}
      onScroll={onScroll}
      onScrollBeginDrag={onScroll}
      scrollEventThrottle={1}
      scrollEnabled={isRaised}
      bounces={false}
      {...bodyProps}
    />
  );
}

/** Without animation. */
export function scrollToTop(body: ScrollingBody | null) {
  if (!body) return;
  if ("scrollToOffset" in body) body.scrollToOffset({ offset: 0, animated: false });
  else if ("scrollToLocation" in body)
    body.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewOffset: 10000, animated: false });
  else body.scrollTo({ y: 0, animated: false });
}
