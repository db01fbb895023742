import type { PropsWithChildren } from "react";

// TODO(collavo)
export const BoardsProvider = ({ children }: PropsWithChildren) => children;
