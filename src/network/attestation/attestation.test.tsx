import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { getToken as getFirebaseToken, initializeAppCheck } from "@react-native-firebase/app-check";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Platform } from "react-native";
import { of } from "rxjs";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { recentReports } from "@/platform/crashReporter/index.web";
import { keyValueStore } from "@/platform/keyValueStore";
import { makeAttestationLink } from "./attestationLink";
import { buildAppCheckConfig } from "./providers";
import { DeviceAttestationContext, useDeviceAttestation } from "./useDeviceAttestation";
import { useReportAttestation } from "./useReportAttestation";

jest.mock("@react-native-firebase/app-check", () => ({
  ReactNativeFirebaseAppCheckProvider: class {
    configure(options: object) {
      Object.assign(this, options);
    }
  },
  initializeAppCheck: jest.fn(() => "service"),
  getToken: jest.fn(),
}));
const service = jest.mocked(getFirebaseToken);
const initialize = jest.mocked(initializeAppCheck);

beforeEach(async () => {
  jest.clearAllMocks();
  recentReports.length = 0;
  jest.spyOn(console, "warn").mockImplementation();
  await keyValueStore.removeItem("attestationForceProvider");
  await keyValueStore.removeItem("attestationDebugUuid");
});
afterEach(() => jest.restoreAllMocks());

/** As in a new run of the app. */
async function start() {
  const preparation = { didPrepareAppCheck: false };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <DeviceAttestationContext value={preparation}>{children}</DeviceAttestationContext>
  );
  const { result } = await renderHook(() => ({ ...useDeviceAttestation(), ...useReportAttestation() }), {
    wrapper,
  });
  return result;
}

test.each([
  ["ios", null, { apple: { provider: "appAttestWithDeviceCheckFallback" } }],
  ["ios", "deviceCheck", { apple: { provider: "deviceCheck" } }],
  ["android", "appAttest", { android: { provider: "playIntegrity" } }],
  ["android", "debug", { android: { provider: "debug", debugToken: "id" } }],
  ["web", "debug", undefined],
] as const)("on %s with %s forced", async (os, forced, config) => {
  jest.replaceProperty(Platform, "OS", os);
  if (forced) await keyValueStore.setItem("attestationForceProvider", forced);
  expect(await buildAppCheckConfig({ uuid: "id" })).toEqual(config);
});

test("the service is set up once a run, with the debug id of the first", async () => {
  await keyValueStore.setItem("attestationForceProvider", "debug");
  service.mockResolvedValue({ token: "genuine" });
  const run = await start();
  expect(await run.current.getToken()).toEqual({ token: "genuine" });
  await run.current.getToken();
  expect(initialize).toHaveBeenCalledTimes(1);

  await (await start()).current.getToken();
  const [first, second] = initialize.mock.calls.map(([, options]) => options?.provider);
  expect(first).toMatchObject({ apple: { debugToken: expect.stringMatching(/^[\da-f-]{36}$/) } });
  expect(second).toEqual(first);

  await act(() => {
    sharedSlot("forceRefreshAppCheckToken", false).value = true;
  });
  await run.current.getToken();
  expect(service.mock.calls.map(([, isForced]) => isForced)).toEqual([false, false, false, true]);
});

test("every failure is an answer, and only the unexpected ones are reported", async () => {
  initialize.mockImplementationOnce(() => {
    throw new Error("no service");
  });
  const { getToken } = (await start()).current;
  expect(await getToken()).toEqual({ error: "AppCheck initialization error: no service" });

  service.mockResolvedValueOnce({ token: "" });
  expect(await getToken()).toEqual({ error: "AppCheck getToken error: token is missing" });
  service.mockRejectedValueOnce(new Error("[appCheck/token-error] an emulator"));
  expect(await getToken()).toEqual({ error: "AppCheck getToken error: [appCheck/token-error] an emulator" });
  expect(recentReports).toHaveLength(0);
  service.mockRejectedValueOnce(new Error());
  expect(await getToken()).toEqual({ error: "AppCheck getToken error: -no message-" });
  expect(recentReports).toHaveLength(1);
});

test("only checkouts carry a token, and each challenge is reported", async () => {
  const reported = jest.fn();
  observeEventBus(["analytics_event"], reported);
  const sent: unknown[] = [];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([
      makeAttestationLink((await start()).current),
      new ApolloLink((operation) => {
        sent.push(operation.getContext().headers);
        return of({ data: {} });
      }),
    ]),
  });
  const checkOut = () =>
    client.mutate({ mutation: gql`mutation CheckOut { checkoutWithCartCreate }`, fetchPolicy: "no-cache" });

  service.mockResolvedValueOnce({ token: "genuine" });
  await checkOut();
  service.mockRejectedValueOnce(new Error("[appCheck/token-error]"));
  await checkOut();
  await client.mutate({ mutation: gql`mutation Other { cartClear }`, fetchPolicy: "no-cache" });

  expect(sent).toEqual([{ "X-Device-Attestation": "genuine" }, {}, undefined]);
  expect(reported.mock.calls.map(([event]) => event)).toMatchObject([
    { operationName: "CheckOut", deviceAttestationToken: "genuine" },
    { operationName: "CheckOut", deviceAttestationError: expect.stringContaining("token-error") },
  ]);
});
