import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

const ROOM_FOR_ERROR = 320;

/** Keeps content that breaks to its sheet: the app beneath it stays, and the user can try again. */
export const SheetBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    fallback={(retry) => (
      <Box height={ROOM_FOR_ERROR}>
        <QueryErrorView refetch={retry} />
      </Box>
    )}
  >
    {children}
  </ErrorBoundary>
);
