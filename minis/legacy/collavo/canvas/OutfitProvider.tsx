import type { PropsWithChildren } from "react";

// TODO(collavo)
export const OutfitProvider = ({ children }: PropsWithChildren) => children;
