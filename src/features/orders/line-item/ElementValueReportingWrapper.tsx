import { type ReactNode, useEffect } from "react";
import {
  type SatisfactionElement,
  useUserSatisfactionElementReportingContext,
} from "@/features/orders/survey/satisfactionContext";

interface Props extends SatisfactionElement {
  children: ReactNode;
}

/** Tells the page around it that its contents are shown. */
export function ElementValueReportingWrapper({
  id,
  yPos,
  elementType,
  elementId,
  elementValue,
  children,
}: Props) {
  const { reportElement } = useUserSatisfactionElementReportingContext();
  useEffect(
    () => reportElement({ id, yPos, elementType, elementId, elementValue }),
    [reportElement, id, yPos, elementType, elementId, elementValue],
  );
  return children;
}
