import { createContext, useContext } from "react";

/** Something that the page has shown, or failed to show. */
export interface SatisfactionElement {
  /** Reported once a page. */
  id: string;
  yPos?: number;
  elementType: string;
  elementId: string;
  /** Of a picture, 1 or 0; of a list, its length. */
  elementValue: unknown;
}

interface SatisfactionReporting {
  reportElement: (element: SatisfactionElement) => void;
  /** The package that the page is about. */
  trackerId?: string;
}

export const DefaultUserSatisfactionElementReportingContext: SatisfactionReporting = {
  reportElement: () => undefined,
  trackerId: "",
};

/** Pages about orders hear through it what of them has loaded. */
export const UserSatisfactionElementReportingContext = createContext(
  DefaultUserSatisfactionElementReportingContext,
);

export const useUserSatisfactionElementReportingContext = () =>
  useContext(UserSatisfactionElementReportingContext);
