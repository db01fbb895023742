/*
 * Checks that an address is queued while no router is registered, and goes straight to the router
 * once one is.
 */
import { sharedSlot } from "@/core/state/sharedState";
import { openUrl, urlNavigationFunction } from "./openUrl";

test("an address waits for the router, and none of its openers waits forever", async () => {
  const queue = sharedSlot("urlNavigation", undefined);
  const first = openUrl({ url: "tovoapp://order/1" });
  const second = openUrl({ url: "tovoapp://order/2" });
  await expect(first).resolves.toBeUndefined();
  expect(queue.value?.url).toBe("tovoapp://order/2");
  // A bare string as the second argument reaches the opener wrapped in an Error.
  queue.value?.callback(undefined, "no such order");
  await expect(second).rejects.toThrow("no such order");

  urlNavigationFunction.navigate = async ({ url }) => url;
  await expect(openUrl({ url: "tovoapp://order/3" })).resolves.toBe("tovoapp://order/3");
});
