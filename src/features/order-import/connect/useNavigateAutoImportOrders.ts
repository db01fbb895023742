import { useConnectEmailSheet } from "./useConnectEmailSheet";

/** Leads to where the user connects mailboxes, from which orders then come by themselves. */
export const useNavigateAutoImportOrders = () => ({ navigateAutoImportOrders: useConnectEmailSheet() });
