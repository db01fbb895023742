import { ProductListPrivacyStatusEnum } from "@app/schema";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { WEB_SITES } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useGenerateShareLink } from "@/features/feed/actions/useGenerateShareLink";
import { listNameOf } from "@/features/lists/covers/ProductListCard";
import { ProductListNameSheet } from "@/features/lists/create/ProductListNameSheet";
import { ProductGrid } from "@/features/lists/list/ProductGrid";
import {
  type ProductList,
  useFetchProductList,
  useListProducts,
} from "@/features/lists/list/useFetchProductList";
import { useListActions } from "@/features/lists/manage/useListActions";
import { CollaboratorAvatars } from "@/features/lists/people/CollaboratorAvatars";
import { useCollaboratorsSheet } from "@/features/lists/people/useCollaboratorsSheet";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { useAlert } from "@/shared/components/alert/useAlert";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { HStack } from "@/shared/components/layout/Stack";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  route: { params: { publicId: string; title?: string } };
}

/** One list: what is in it, who shares it, and what can be done with it. */
export function ProductListDetailsScreen({ route: { params } }: Props) {
  const { publicId, title } = params;
  const { list, items, error, refetch, ...paging } = useFetchProductList({ publicListId: publicId });
  const members = list?.members?.nodes ?? [];
  const products = useListProducts(items, { list, showsWhoAdded: members.length > 1 });
  const headerOptions = useHeaderOptions(list, title);
  return (
    <ProductGrid
      {...paging}
      pageType={PageType.ProductListDetails}
      headerOptions={headerOptions}
      products={products}
      refetch={() => void refetch()}
      ListHeaderComponent={list && members.length > 1 ? <ProductListHeader list={list} /> : undefined}
      ListEmptyComponent={
        error ? (
          <QueryErrorView refetch={() => void refetch()} />
        ) : (
          <ErrorView
            title={t(`ProductLists.ProductListDetailsScreen.${list ? "Empty" : "Error"}.Title`)}
            description={t(`ProductLists.ProductListDetailsScreen.${list ? "Empty" : "Error"}.Description`)}
          />
        )
      }
    />
  );
}

function useHeaderOptions(list: ProductList | null | undefined, title: string | undefined) {
  const openMenu = useListMenu(list);
  const { nativeShare } = useGenerateShareLink();
  const { reportShareProductList } = useFavoritesEventReporting();
  const { userId } = useAuthentication();
  return useMemo(
    () => ({
      title: list ? listNameOf(list) : title,
      rightActions: list
        ? [
            {
              icon: "native-share" as const,
              accessibilityLabel: t("ProductLists.ProductListDetailsScreen.ShareA11yLabel"),
              onPress: () => {
                reportShareProductList({ entityId: list.id, pageType: PageType.ProductListDetails });
                void nativeShare({
                  type: "product_list",
                  id: list.id,
                  ownerId: userId.peek(),
                  fallbackUrl: `${WEB_SITES.app}/collections/${list.publicId}`,
                });
              },
            },
            ...(list.ownedByMe
              ? [
                  {
                    icon: "overflow" as const,
                    accessibilityLabel: t("ProductLists.ProductListDetailsScreen.OverflowA11yLabel"),
                    onPress: openMenu,
                  },
                ]
              : []),
          ]
        : [],
    }),
    [list, title, openMenu, nativeShare, reportShareProductList, userId],
  );
}

const noList = { id: "", publicId: null, name: null, privacyStatus: null };

function useListMenu(list: ProductList | null | undefined) {
  const actions = useListActions(list ?? noList);
  const navigation = useTovoNavigation();
  const showSheet = useSheet();
  const showListSheet = useListSheet();
  const { showAlert } = useAlert();
  const { reportOverflowButtonClicked } = useFavoritesEventReporting();
  if (!list) return () => undefined;
  const textOf = (name: string) => t(`ProductLists.DeleteProductListSheet.${name}`);
  const rename = () =>
    showSheet(
      (dismiss) => (
        <ProductListNameSheet
          isEditing
          initial={{
            name: list.name ?? "",
            privacyStatus: list.privacyStatus ?? ProductListPrivacyStatusEnum.PRIVATE,
          }}
          onSave={async (named) => {
            const isSaved = await actions.update(named);
            if (isSaved) dismiss();
            return isSaved;
          }}
        />
      ),
      { header: { title: t("ProductLists.NameSheet.EditTitle") }, avoidKeyboard: true },
    );
  const remove = async () => {
    if ((await actions.remove()) && navigation.isFocused()) navigation.goBack();
  };
  return () => {
    reportOverflowButtonClicked({ entityId: list.id, pageType: PageType.ProductListDetails });
    showListSheet(
      [
        { iconName: "pencil", text: t("ProductLists.NameSheet.EditTitle"), onPress: rename },
        {
          iconName: "user-checked",
          text: t("ProductLists.CollaboratorsSheet.InviteButton"),
          onPress: actions.invite,
        },
        {
          iconName: "delete",
          iconColor: "text-critical",
          color: "text-critical",
          text: textOf("Delete"),
          onPress: () =>
            showAlert({
              title: textOf("Title"),
              message: textOf("Body"),
              cancelText: textOf("Cancel"),
              destructiveText: textOf("Delete"),
              onDestructive: () => void remove(),
            }),
        },
      ],
      { header: { title: listNameOf(list) } },
    );
  };
}

/** Who shares it. */
function ProductListHeader({ list }: { list: ProductList }) {
  const { ownedByMe } = list;
  const navigation = useTovoNavigation();
  const members = list.members?.nodes ?? [];
  const openCollaborators = useCollaboratorsSheet({
    members,
    ownedByMe: !!ownedByMe,
    actions: useListActions(list),
    onLeft: () => navigation.isFocused() && navigation.goBack(),
  });
  return (
    <HStack
      alignItems="center"
      justifyContent="space-between"
      gap="space-12"
      paddingHorizontal="screen-margin"
      paddingBottom="space-16"
    >
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t("ProductLists.CollaboratorsSheet.Title")}
        onPress={openCollaborators}
      >
        <HStack alignItems="center" gap="space-8">
          <CollaboratorAvatars collaborators={members} />
          <Text variant="bodySmall" color="text-secondary">
            {t("ProductLists.CollaboratorText.Contributors", { count: members.length })}
          </Text>
        </HStack>
      </Touchable>
    </HStack>
  );
}
