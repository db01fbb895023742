import type { ReactNode } from "react";
import { ElementValueReportingWrapper } from "@/features/orders/line-item/ElementValueReportingWrapper";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { SpacingToken } from "@/shared/components/theme/theme";

interface Props {
  /** For the page's report of what it has shown. */
  id: string;
  elementType: string;
  yPos: number;
  title: string;
  content?: string;
  contentTopMargin?: SpacingToken;
  children?: ReactNode;
}

/** A titled part of the receipt. */
export const SubSection = ({
  id,
  elementType,
  yPos,
  title,
  content,
  contentTopMargin = "space-16",
  children,
}: Props) => (
  <ElementValueReportingWrapper id={id} elementType={elementType} yPos={yPos} elementId="" elementValue={1}>
    <Box marginTop="space-40">
      <Text variant="subtitle" accessibilityRole="header">
        {title}
      </Text>
      <Box marginTop={contentTopMargin}>
        {content && <Text variant="bodySmall">{content}</Text>}
        {children}
      </Box>
    </Box>
  </ElementValueReportingWrapper>
);
