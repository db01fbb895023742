import { safeFireAndForget } from "@/core/crash/bugsnag";
import { keyValueStore } from "@/platform/keyValueStore";
import { setNativeUserId } from "@/platform/userInfo";

export interface UserIds {
  userId?: number;
  tovoAccountUuid?: string;
  email?: string;
}

const USER_ID_KEY = "quillet_userId";
const ACCOUNT_UUID_KEY = "analytics_tovoAccountUuid";
const EMAIL_KEY = "analytics_tovoUserEmail";

const write = (key: string, value: string | undefined) =>
  safeFireAndForget(() => (value ? keyValueStore.setItem(key, value) : keyValueStore.removeItem(key)));

/** Who uses the app, as far as analytics may know. Kept for the next start. */
export const userPayload = {
  ids: {} as UserIds,
  isReady: false,

  async prepare() {
    const before = userPayload.ids;
    // Events wait for the ids, and go without those that the phone cannot read.
    const read = (key: string) => keyValueStore.getItem(key).catch(() => null);
    const [userId, tovoAccountUuid, email] = await Promise.all(
      [USER_ID_KEY, ACCOUNT_UUID_KEY, EMAIL_KEY].map(read),
    );
    // Somebody may have signed in or out meanwhile.
    if (userPayload.ids === before) {
      userPayload.ids = {
        userId: userId ? Number(userId) || undefined : undefined,
        tovoAccountUuid: tovoAccountUuid ?? undefined,
        email: email ?? undefined,
      };
    }
    userPayload.isReady = true;
  },

  /**
   * Answers whether this is another person than before. Then nothing of the former one may stay; for the same
   * one, the store keeps what is not given.
   */
  setUserIds({ userId, tovoAccountUuid, email }: UserIds) {
    const isAnother = userId === undefined || userId !== userPayload.ids.userId;
    userPayload.ids = { userId, tovoAccountUuid, email };
    write(USER_ID_KEY, userId?.toString());
    setNativeUserId(userId?.toString());
    if (tovoAccountUuid || isAnother) write(ACCOUNT_UUID_KEY, tovoAccountUuid);
    if (email || isAnother) write(EMAIL_KEY, email);
    return isAnother;
  },
};
