import { useApolloClient } from "@apollo/client/react";
import { SupportedLocale } from "@app/schema";
import { type NavigationProp, type ParamListBase, useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { FlatList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOnboardingContext } from "@/features/checkout/onboarding/OnboardingContext";
import type { AddressValues } from "@/features/pay/address-form/addressFields";
import type { AddressSearch } from "@/features/pay/address-form/useAutoComplete";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { TextField } from "@/shared/components/forms/TextField";
import { BackButton } from "@/shared/components/header/BackButton";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack } from "@/shared/components/layout/Stack";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { PredictedAddressDocument, type PredictedAddressQuery } from "./addressSearch.generated";
import { useAutoCompleteAddress } from "./useAutoCompleteAddress";

interface Props {
  navigation: NavigationProp<ParamListBase>;
  route: { params: AddressSearch };
}

/** Finds an address while its street is typed, and gives it to the form that has opened the search. */
export function AutoCompleteAddressScreen({ navigation, route: { params } }: Props) {
  const { initialText, countryCode, isWholeFormHidden, onSelectAddress } = params;
  const { top, bottom } = useSafeAreaInsets();
  const client = useApolloClient();
  const { showErrorWithNetworkCheck } = useToast();
  const { predictions, searchText, onChangeSearchText, hasFoundNothing } = useAutoCompleteAddress({
    initialText,
    countryCode,
  });
  const [loadingId, setLoadingId] = useState<string>();
  const chosen = useRef<string>(undefined);
  useOwnHeader();

  const { send } = useActions(() => ({
    finish(found: AddressValues, isByHand: boolean) {
      if (!navigation.isFocused()) return;
      onSelectAddress(found, isByHand);
      navigation.goBack();
    },
    enterByHand: () => send.finish({ address1: searchText.trim() }, true),

    /** The search stays until the whole address is there: below it the user could go on with the former one. */
    async choose(addressId: string) {
      chosen.current = addressId;
      setLoadingId(addressId);
      try {
        const { data } = await client.query({
          query: PredictedAddressDocument,
          variables: { addressId, locale: SupportedLocale.EN },
          fetchPolicy: "no-cache",
        });
        if (chosen.current !== addressId) return;
        if (!data?.predictedAddress) throw new Error("No address for a prediction");
        send.finish(addressOf(data.predictedAddress), false);
      } catch (error) {
        bugsnag.warn(error);
        if (chosen.current !== addressId || !navigation.isFocused()) return;
        setLoadingId(undefined);
        showErrorWithNetworkCheck();
      }
    },
  }));

  const byHand = isWholeFormHidden
    ? t("AddressList.EnterFullFormHeader")
    : searchText.trim() && t("AddressList.Header", { searchText: searchText.trim() });

  return (
    <PerformanceMeasureView>
      <Box flex={1} backgroundColor="bg-fill">
        <HStack
          alignItems="center"
          gap="space-8"
          paddingLeft="space-12"
          paddingRight="screen-margin"
          paddingBottom="space-8"
          style={{ paddingTop: 8 + top }}
        >
          <BackButton floating={false} onPress={() => navigation.goBack()} />
          <Box flex={1}>
            <TextField
              autoFocus
              testID="AutocompleteTextField"
              label={t("Checkout.AutoCompleteAddress.Label")}
              value={searchText}
              // Clearing an empty field closes the search.
              onChangeText={(text) => (text || searchText ? onChangeSearchText(text) : navigation.goBack())}
              onSubmitEditing={() => !isWholeFormHidden && searchText.trim() && send.enterByHand()}
              leadingComponent={{
                align: "box",
                generate: (color) => <Icon name="search" size="l" color={color} />,
              }}
              includeClearButton="always"
              autoCapitalize="words"
              // The browser's suggestions would cover the search's own.
              autoComplete="off"
              autoCorrect={false}
              returnKeyType="search"
              textContentType="streetAddressLine1"
            />
          </Box>
        </HStack>
        <FlatList
          data={predictions}
          keyExtractor={({ addressId }) => addressId}
          keyboardShouldPersistTaps="always"
          contentContainerStyle={{ paddingBottom: bottom }}
          ItemSeparatorComponent={RowDivider}
          ListHeaderComponent={
            byHand ? (
              <>
                <ListRow
                  testID="AUTO_COMPLETE_ADDRESS_ITEM"
                  text={byHand}
                  textColor="text-brand"
                  iconName="edit"
                  iconColor="text-brand"
                  onPress={send.enterByHand}
                />
                <RowDivider />
              </>
            ) : undefined
          }
          ListEmptyComponent={hasFoundNothing ? NothingFound : undefined}
          renderItem={({ item: { addressId, description } }) => (
            <ListRow
              testID="AUTO_COMPLETE_ADDRESS_ITEM"
              text={description}
              iconName="map-pin-filled"
              rightElement={addressId === loadingId && <TovoSpinner />}
              onPress={() => void send.choose(addressId)}
            />
          )}
        />
      </Box>
    </PerformanceMeasureView>
  );
}

/** The steps before a first purchase share a header, which would stand above the search. */
function useOwnHeader() {
  const { updatePayload } = useOnboardingContext();
  useFocusEffect(
    useCallback(() => {
      updatePayload?.({ isHeaderHidden: true });
      return () => updatePayload?.({ isHeaderHidden: false });
    }, [updatePayload]),
  );
}

/** What the address lacks leaves the form too, but for the company: mostly the user has entered it. */
function addressOf({
  address1,
  address2,
  city,
  provinceCode,
  zip,
  company,
}: NonNullable<PredictedAddressQuery["predictedAddress"]>): AddressValues {
  return {
    address1: address1 ?? undefined,
    address2: address2 ?? undefined,
    city: city ?? undefined,
    zoneCode: provinceCode ?? undefined,
    postalCode: zip ?? undefined,
    ...(company && { company }),
  };
}

const RowDivider = () => <Divider variant="list_divider" marginHorizontal="screen-margin" />;

const NothingFound = () => (
  <Text color="text-secondary" padding="screen-margin">
    {t("Checkout.AutoCompleteAddress.Nothing")}
  </Text>
);
