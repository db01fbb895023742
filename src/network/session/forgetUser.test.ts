import CookieManager from "@preeternal/react-native-cookie-manager";
import { registerFirstLaunch } from "@/core/firstLaunch";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { setAside } from "@/core/storage/setAside";
import { getInstallDeviceId } from "@/platform/device";
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { forgetUser } from "./forgetUser";

test("the phone keeps what tells of itself and what waits for others, and nothing of the user", async () => {
  const clearCookies = jest.fn().mockRejectedValue(new Error("locked"));
  Object.assign(CookieManager, { clearAllStores: clearCookies });
  await registerFirstLaunch();
  await getInstallDeviceId();
  await keyValueStore.setItem("@tovo-minis/planner/outfits", "[]");
  await setAside("@tovo-minis/", "13");
  const ofThePhone = await keyValueStore.getAllKeys();
  await keyValueStore.setItem("quillet_userId", "12");
  setPersistedState("seenTrackers", ["7"]);
  await secureStore.setItem("syncedUserEmail", "ada@mail.example", "true");

  await forgetUser();
  expect([...(await keyValueStore.getAllKeys())].sort()).toEqual([...ofThePhone, "isAccountDeleted"].sort());
  expect(await getPersistedState("seenTrackers")).toBeNull();
  expect(await secureStore.getItem("syncedUserEmail", "any")).toBeNull();
  expect(clearCookies).toHaveBeenCalled();
});
