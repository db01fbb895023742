import type { ReactNode } from "react";

/** Asks the server for the user's cash, once for everybody who reads it. */
// TODO(rewards)
export const TovoCashProvider = ({ children }: { children: ReactNode }) => children;
