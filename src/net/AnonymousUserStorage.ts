import { ANONYMOUS_USER_STORAGE_KEYS } from '../config/constants';
import { secureStorage } from '../platform/secureStorage';

const { USER_ID_KEY, USER_SECRET_KEY } = ANONYMOUS_USER_STORAGE_KEYS;

/** The guest account of this device. It outlives a sign-out: the guest comes back to the same cart. */
export const AnonymousUserStorage = {
  getUserId: () => secureStorage.get(USER_ID_KEY),
  getSecret: () => secureStorage.get(USER_SECRET_KEY),
  setUserId: (id: string) => secureStorage.set(USER_ID_KEY, id),
  setSecret: (secret: string) => secureStorage.set(USER_SECRET_KEY, secret),
  clear: async () => {
    await secureStorage.remove(USER_ID_KEY);
    await secureStorage.remove(USER_SECRET_KEY);
  },
};

export interface Guest {
  id: number;
  secret: string;
}
/** 0 and an empty text where nothing is stored. */
export async function readGuest(): Promise<Guest> {
  const { getUserId, getSecret } = AnonymousUserStorage;
  const [id, secret] = await Promise.all([getUserId(), getSecret()]);
  return { id: Number(id), secret: secret ?? '' };
}
