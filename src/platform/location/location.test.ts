import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { getDeviceLocation } from ".";

const place = (latitude: number) => ({ coords: { latitude }, timestamp: 1 }) as never;
const answer = (granted: boolean, more: object = {}) =>
  ({ granted, canAskAgain: true, ...more }) as LocationPermissionResponse;
const neighbourhood = answer(true, { android: { accuracy: "coarse" } });
const denied = { error: "permission-denied" };

beforeEach(() => {
  jest.mocked(requestForegroundPermissionsAsync).mockReset();
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(null);
  jest.mocked(getCurrentPositionAsync).mockResolvedValue(place(2));
});

test.each([
  ["has allowed it", answer(true), undefined, place(2)],
  ["allows it when asked", answer(false), answer(true), place(2)],
  ["says no", answer(false), answer(false), denied],
  ["wants no more questions", answer(false, { canAskAgain: false }), undefined, denied],
  ["gives away only the neighbourhood", neighbourhood, neighbourhood, denied],
])("an owner who %s", async (_case, before, asked, expected) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(before);
  if (asked) jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(asked);
  expect(await getDeviceLocation()).toEqual(expected);
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(asked ? 1 : 0);
});

test("a phone that doesn't find its place says so, in time", async () => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(answer(true));
  jest.mocked(getCurrentPositionAsync).mockReturnValue(new Promise(() => undefined));
  jest.useFakeTimers();
  const result = expect(getDeviceLocation()).rejects.toThrow("Geolocation error");
  await jest.advanceTimersByTimeAsync(15_000);
  await result;
  jest.useRealTimers();
});
