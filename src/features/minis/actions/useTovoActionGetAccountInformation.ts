import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import type { AccountInformation, MiniPhoneNumber } from "@app/minis-platform";
import { SupportedLocale } from "@app/schema";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { useQuillet } from "@/analytics/useQuillet";
import { sleep } from "@/core/lib/sleep";
import { CountryNamesDocument } from "@/features/pay/address-form/countries.generated";
import { phoneCountryOf } from "@/features/pay/address-form/phoneNumber";
import { PayAddressesDocument } from "@/features/pay/addresses/payAddresses.generated";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { extractIdentity } from "@/network/session/useIdentityData";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Wish {
  rezeId: string;
  type: "email" | "name" | "phone";
}

/** Older minis give up after 5 seconds. */
const PATIENCE = 4000;

/** Of the first address in the wallet that has one. */
async function findPhone(client: ApolloClient): Promise<MiniPhoneNumber | undefined> {
  const [wallet, names] = await Promise.all([
    client.query({ query: PayAddressesDocument }),
    client
      .query({ query: CountryNamesDocument, variables: { locale: SupportedLocale.EN } })
      // Then the number goes without its prefix.
      .catch(() => ({ data: undefined })),
  ]);
  const addresses = wallet.data?.payAddresses?.nodes ?? [];
  const address = addresses.find((known) => known.address?.phone)?.address;
  if (!address?.phone) return undefined;
  const countries = names.data?.countries ?? [];
  const number = address.phone.replace(/[^+\d]/g, "");
  const countryCode = phoneCountryOf({
    number,
    preferred: [address.country ?? undefined, getCountryCode()],
    countries,
  });
  const country = countries.find(({ code }) => code === countryCode);
  return {
    phoneNumber: address.phone,
    countryCode: countryCode ?? "",
    prefix: String(country?.phoneNumberPrefix ?? ""),
  };
}

async function findInformation(client: ApolloClient, type: Wish["type"]) {
  if (type === "phone") return findPhone(client);
  if (type !== "name" && type !== "email") return undefined;
  return extractIdentity(await client.query({ query: CurrentUserDocument }))?.[type];
}

/** Tells a mini who the user is, as far as the app knows it. That is asked for only then. */
export function useTovoActionGetAccountInformation() {
  const client = useApolloClient();
  const { handle = "" } = useMiniAppContext();
  const { reportEvent } = useQuillet();
  return async ({ rezeId, type }: Wish): Promise<AccountInformation> => {
    reportEvent({
      type: "minis_personal_information_retrieved",
      rezeId,
      miniId: handle,
      retrievedInformationType: type,
    });
    const value = await Promise.race([
      findInformation(client, type).catch(() => undefined),
      sleep(PATIENCE).then(() => undefined),
    ]);
    return value ? { status: "available", value } : { status: "not-available" };
  };
}
