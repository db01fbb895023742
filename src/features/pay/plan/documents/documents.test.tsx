import { screen } from "@testing-library/react-native";
import { View } from "react-native";
import * as webView from "react-native-webview";
import { PageType } from "@/core/currentPage/pageType";
import { getLoanTermsDisclosure, getWestVirginiaDisclosure } from "@/features/pay/plan/disclosures";
import { getAffirmContactNumber } from "@/features/pay/plan/lenderContacts";
import { tovoAppDarkTheme } from "@/shared/components/theme/theme";
import { renderApp } from "@/testing/renderApp";
import { InstallmentsWebViewScreen } from "./InstallmentsWebViewScreen";
import { themedDocument } from "./themedDocument";

test("the lender's terms are shown in the app's look, and run nothing", async () => {
  jest
    .spyOn(webView, "WebView")
    .mockImplementation(((props: object) => <View testID="page" {...props} />) as never);
  const pageType = PageType.InstallmentsPaymentPurchaseTerms;
  const shown = async (country?: string) => {
    const params = { installmentsHtml: "<h1>Terms</h1>", pageType, country };
    const { unmount } = await renderApp(<InstallmentsWebViewScreen route={{ params }} />);
    const { source, javaScriptEnabled } = screen.getByTestId("page").props;
    await unmount();
    expect(javaScriptEnabled).toBe(false);
    return source.html as string;
  };
  const margin = "h1 { margin-top: 48px !important; }";
  expect(await shown("CA")).toContain(`${margin}\n</style></head><body><h1>Terms</h1></body>`);
  expect(await shown("US")).not.toContain(margin);
  expect(await shown()).not.toMatch(/invert/);
  expect(themedDocument("", tovoAppDarkTheme)).toMatch(/\.logo {.*invert\(\) grayscale\(\)/);
});

test.each([
  [["payment_authorization_one_time_payment", "loan_terms_decision_ca"], "loan_terms_decision_ca", undefined],
  [["credit_agreement", "loan_terms_decision"], "credit_agreement", undefined],
  [["credit_service_organization_agreement_wv"], undefined, "credit_service_organization_agreement_wv"],
])("of the documents %j the terms are %s", (types, terms, westVirginia) => {
  const list = JSON.stringify(types.map((type) => ({ type })));
  expect(getLoanTermsDisclosure(list)?.type).toBe(terms);
  expect(getWestVirginiaDisclosure(list)?.type).toBe(westVirginia);
});

test.each([null, "", "[{", "{}", "[null]"])("documents like %j are none", (disclosures) => {
  expect(getLoanTermsDisclosure(disclosures)).toBeUndefined();
});

test("each country has its lender's number, and others the one of the United States", () => {
  const [us, ...others] = ["US", "FR", undefined, "toString"].map(getAffirmContactNumber);
  expect(others).toEqual([us, us, us]);
  expect(getAffirmContactNumber("GB")).not.toBe(us);
});
