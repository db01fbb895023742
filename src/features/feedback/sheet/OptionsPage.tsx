import { Box } from "@/shared/components/box/Box";
import { type ListSheetRow, ListSheetRows } from "@/shared/components/sheets/ListSheetRows";
import { SheetHeader } from "@/shared/components/sheets/SheetHeader";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { useSheetNavigation } from "./routes";

interface Props {
  title: string;
  rows: readonly ListSheetRow[];
}

/** A screen of the sheet with things to choose from; the sheet becomes as high as they need. */
export function OptionsPage({ title, rows }: Props) {
  const { goBackOrCancel } = useSheetNavigation();
  const { getModalHeightEstimate } = useOptionRowStyles();
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length, includeFooterInEstimate: false }));
  return (
    <Box flex={1}>
      <SheetHeader title={title} titleNumLines={2} onClose={goBackOrCancel} />
      <ListSheetRows rows={rows} />
    </Box>
  );
}
