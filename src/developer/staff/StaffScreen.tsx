import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import type { HeaderAction } from "@/navigation/chrome/HeaderActions";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { StaffOnly } from "./StaffOnly";

interface Props {
  title: string;
  screenName?: PageType;
  /** Give the same list as long as nothing changes in it. */
  rightActions?: readonly HeaderAction[];
  /** The content scrolls as a whole, and reaches the sides. */
  scrolls?: boolean;
  /** Of the content that scrolls. */
  keyboardShouldPersistTaps?: ScrollViewProps["keyboardShouldPersistTaps"];
  children: ReactNode;
}

/** Frames a screen for staff. One that is a `PagedListScreen` stands in `StaffOnly` instead. */
export function StaffScreen({
  title,
  screenName = PageType.Others,
  rightActions,
  scrolls = false,
  keyboardShouldPersistTaps,
  children,
}: Props) {
  const headerOptions = { title, rightActions };
  const content = <StaffOnly>{children}</StaffOnly>;
  if (scrolls) {
    return (
      <ScrollableLayout
        hideGutters
        screenName={screenName}
        headerOptions={headerOptions}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        {content}
      </ScrollableLayout>
    );
  }
  return (
    <>
      <ScreenHeader options={headerOptions} />
      <BaseLayout screenName={screenName}>{content}</BaseLayout>
    </>
  );
}
