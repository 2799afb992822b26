import {AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';

const OPTIONS = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY};

/** Small secrets in the phone's own key store. They never move to another device. */
export const readSecret = (key: string): Promise<string | null> => getItemAsync(key, OPTIONS);

export const writeSecret = (key: string, secret: string): Promise<void> => setItemAsync(key, secret, OPTIONS);

export const removeSecret = (key: string): Promise<void> => deleteItemAsync(key, OPTIONS);
