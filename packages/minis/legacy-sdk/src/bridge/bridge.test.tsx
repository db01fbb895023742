import { act, renderHook, screen } from "@testing-library/react-native";
import { Component, type ReactNode } from "react";
import { Alert, Text } from "react-native";
import { listen, post } from "@/platform/minisChannel";
import { useTovoActionsEventEmitter } from "./useTovoActionsEventEmitter";

jest.mock("@/platform/minisChannel", () => jest.requireActual("@/platform/minisChannel/index.web"));

type Request = Parameters<Parameters<typeof listen<"@minis/minis-message">>[1]>[0];

let requests: Request[] = [];
let stopListening: () => void;
beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  stopListening = listen("@minis/minis-message", (request) => requests.push(request));
});
afterEach(() => {
  stopListening();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const deliver = () => act(() => jest.advanceTimersByTimeAsync(1));
const answer = (response: object) => post("@minis/minis-message-response", response as never);

test("answers come back to their calls, in any order and only to the mini that asked", async () => {
  const { result: viewer } = await renderHook(() => useTovoActionsEventEmitter(-1));
  const { result: block } = await renderHook(() => useTovoActionsEventEmitter(1));
  const opened = viewer.current.navigateToReze({ rezeId: "r" });
  const following = block.current.followReze({ rezeId: "r" });
  const secret = viewer.current.getSecret();
  await deliver();
  const [first, second, third] = requests;
  expect(requests).toEqual([
    { jsonrpc: "2.0", method: "navigateToReze", params: { rezeId: "r" }, id: first?.id, instanceId: -1 },
    { jsonrpc: "2.0", method: "followReze", params: { rezeId: "r" }, id: second?.id, instanceId: 1 },
    { jsonrpc: "2.0", method: "getSecret", id: third?.id, instanceId: -1 },
  ]);
  expect(new Set(requests.map(({ id }) => id)).size).toBe(3);

  answer({ id: second?.id, instanceId: 2, result: "another mini's" });
  answer({ id: third?.id, result: "secret" });
  answer({ id: second?.id, instanceId: 1, result: true });
  answer({ id: first?.id, instanceId: -1, error: { message: "No such store" } });
  await deliver();
  expect(await secret).toEqual({ ok: true, data: "secret" });
  expect(await following).toEqual({ ok: true, data: true });
  expect(await opened).toMatchObject({ ok: false, error: { message: "No such store" } });
});

test("a call without an answer is given up, and the shopper is told", async () => {
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  const { result } = await renderHook(() => useTovoActionsEventEmitter(1));
  const settled = jest.fn();
  void result.current.closeMini().then(settled);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(alert.mock.calls.map(([title]) => title)).toEqual([
    'Tovo action "closeMini" timed out. If this continues try upgrading the Tovo App in your device',
  ]);
  answer({ id: requests[0]?.id, result: null });
  await deliver();
  expect(settled).not.toHaveBeenCalled();
});

/** @noUseSignals */
class Boundary extends Component<{ children: ReactNode }> {
  override state = { message: "" };
  static getDerivedStateFromError({ message }: Error) {
    return { message };
  }
  override render() {
    return this.state.message ? <Text>{this.state.message}</Text> : this.props.children;
  }
}

test("a call that can't be sent fails at once, and the mini shows it", async () => {
  jest.spyOn(console, "error").mockImplementation();
  const { result } = await renderHook(() => useTovoActionsEventEmitter(1), { wrapper: Boundary });
  const circle: { self?: object } = {};
  circle.self = circle;
  const { openMiniViewer } = result.current;
  await act(async () => {
    expect(() => openMiniViewer(circle)).toThrow('Could not run action "openMiniViewer". Error: ');
  });
  screen.getByText(/^Could not run action "openMiniViewer"/);
});
