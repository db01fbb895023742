import type { PropsWithChildren } from "react";

// TODO(collavo)
export const PickerProvider = ({ children }: PropsWithChildren) => children;
