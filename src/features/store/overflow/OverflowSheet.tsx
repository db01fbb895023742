import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { ReadMoreText } from "@/features/reviews/item/ReadMoreText";
import { canContact } from "@/features/store/contact/contactData";
import { useStoreContactSheet } from "@/features/store/contact/useStoreContactSheet";
import { StoreMenuDocument, type StoreMenuRezeFragment } from "@/features/store/menu/storeMenu.generated";
import { useVisitOnlineStore } from "@/features/store/menu/useVisitOnlineStore";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { ListRow, type ListRowProps } from "@/shared/components/lists/ListRow";
import type { DismissModal } from "@/shared/components/modal/types";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { MiniRows } from "./MiniRows";
import { useReportReasonsSheet } from "./useReportReasonsSheet";
import { useShareInfo } from "./useShareInfo";

interface Props {
  rezeId: string;
  /** False for a store within a mini: it leads to no other. */
  offersMinis: boolean;
  dismiss: DismissModal;
}

/** What there is to know and to do about a store. */
export function OverflowSheet({ rezeId, offersMinis, dismiss }: Props) {
  const menu = useQuerySignal(StoreMenuDocument, {
    variables: { rezeId },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const reze = menu.data.value?.reze;
  if (reze) return <Menu reze={reze} offersMinis={offersMinis} dismiss={dismiss} />;
  if (menu.error.value || menu.data.value) return <QueryErrorView refetch={menu.refetch} />;
  return (
    <VStack gap="space-16" paddingHorizontal="screen-margin" testID="OVERFLOW_MENU_PLACEHOLDER">
      <PlaceholderBox isText height={20} width="80%" />
      <PlaceholderBox isText height={20} width="60%" />
      <PlaceholderBox isText height={20} width="70%" />
    </VStack>
  );
}

type MenuProps = Omit<Props, "rezeId"> & { reze: StoreMenuRezeFragment };

function Menu({ reze, offersMinis, dismiss }: MenuProps) {
  const items = useOverflowMenu(reze);
  const rowOf = ({ onPress, ...item }: Item) => (
    <ListRow
      key={item.text}
      iconSize="xl"
      {...item}
      onPress={() => {
        if (dismiss()) onPress();
      }}
    />
  );
  const description = reze.visualTheme?.description;
  return (
    <ScrollView testID="OVERFLOW_MENU" style={{ flexGrow: 0 }}>
      {description && (
        <Box paddingHorizontal="screen-margin" paddingBottom="space-8" testID="store-header-description">
          <ReadMoreText maxLineCount={3}>{description}</ReadMoreText>
        </Box>
      )}
      {items.slice(0, -1).map(rowOf)}
      {offersMinis && <MiniRows reze={reze} dismiss={dismiss} />}
      {/* What reports the store stays last. */}
      {items.slice(-1).map(rowOf)}
    </ScrollView>
  );
}

type Item = Pick<ListRowProps, "text" | "iconName" | "iconColor" | "textColor"> & { onPress: () => void };

function useOverflowMenu(reze: StoreMenuRezeFragment): Item[] {
  const { id: rezeId, name, websiteUrl, referral, contacts, policies, ineligible } = reze;
  const navigation = useTovoNavigation();
  const { shareInfo } = useShareInfo({ store: reze });
  const { returnPolicy, shippingPolicy, privacyPolicy, termsOfService } = policies ?? {};
  const hasPolicies = [returnPolicy, shippingPolicy, privacyPolicy, termsOfService].some(
    (policy) => policy?.embedUrl,
  );
  const showContactSheet = useStoreContactSheet(rezeId, { prefetch: true, skip: !canContact(contacts) });
  const visit = useVisitOnlineStore({ rezeId, rezeName: name, websiteUrl, isReferral: referral ?? false });
  const { showSheet: showReasons } = useReportReasonsSheet({
    rezeId,
    rezeName: name ?? "",
    rezeWebsiteUrl: websiteUrl,
  });
  const row = (
    text: string,
    iconName: Item["iconName"],
    onPress: (() => unknown) | undefined | false,
    look: Partial<Item> = {},
  ): Item[] => (onPress ? [{ text, iconName, onPress: () => void onPress(), ...look }] : []);
  return [
    ...row(t("Store.Overflow.Share"), "native-share", shareInfo?.onPress),
    ...row(t("Store.OrderHistory.Title"), "order", () =>
      navigation.navigate("Store.OrderHistory", { rezeId, storeEligible: !ineligible }),
    ),
    ...row(
      t("Store.Policies.Title"),
      "about",
      hasPolicies && (() => navigation.navigate("Store.Policies", { rezeId, policies })),
    ),
    ...row(t("DynamicStore.Contact.Title"), "reze-chat", canContact(contacts) && showContactSheet),
    ...row(t("DynamicStore.VisitOnlineStore.Title"), "globe", visit),
    ...row(t("DynamicStore.Report.Title"), "exclamation-circle", showReasons, {
      iconColor: "text-critical",
      textColor: "text-critical",
    }),
  ];
}
