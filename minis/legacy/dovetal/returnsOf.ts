import { PARTNERS } from "@app/minis-platform/partners";

export enum ESubscriptionStatus {
  ACTIVE = "active",
  INACTIVE = "inactive",
}

const DOVETAL_FRONTEND_URL = PARTNERS.dovetal;
const DOVETAL_PORTAL_URL = "/return/new";

/** What the order's page knows. The values are JSON: what the store has settled, and how far the order is. */
export interface ExtensionData {
  reze?: { metafield?: { value: string } | null } | null;
  order?: {
    id?: string;
    email?: string | null;
    metafield?: { value: string } | null;
    fulfillments?: { nodes?: readonly { status?: string }[] } | null;
  } | null;
}

interface RezeSettings {
  isExtensionEnabled?: boolean;
  /** The store's id at the partner. */
  companyIdentifier?: string;
  subscriptionStatus?: string;
  /** A text: only "true" counts. */
  allowOrderUnfulfilled?: unknown;
}

interface Portal {
  companyId?: string;
  orderNumber?: string;
  email?: string | null;
}

/** How returns stand, or nothing when the data can't be read. */
export function getBrandData({ reze, order }: ExtensionData) {
  try {
    const { isReturnCreated } = JSON.parse(order?.metafield?.value ?? "{}") as { isReturnCreated?: boolean };
    const settings = JSON.parse(reze?.metafield?.value ?? "{}") as RezeSettings;
    const hasArrived = order?.fulfillments?.nodes?.some(({ status }) => status === "SUCCESS");
    return {
      isOffered: settings.isExtensionEnabled && settings.subscriptionStatus === ESubscriptionStatus.ACTIVE,
      isReturnCreated,
      isOrderEligible: hasArrived || settings.allowOrderUnfulfilled === "true",
      companyId: settings.companyIdentifier,
      orderNumber: order?.id?.replace("gid://corvane/Order/", ""),
      email: order?.email,
    };
  } catch {
    return undefined;
  }
}

/** Without its values, the portal asks for them. */
export function buildPortalUrl({ companyId, orderNumber, email }: Portal) {
  // Encoded: a "+" in an address would otherwise arrive as a space.
  const [company, order, orderEmail] = [companyId, orderNumber, email].map((value) =>
    encodeURIComponent(value ?? ""),
  );
  return `${DOVETAL_FRONTEND_URL}${DOVETAL_PORTAL_URL}?c=${company}&orderId=${order}&orderEmail=${orderEmail}`;
}
