import {AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync} from 'expo-crypto';
import {AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {Sealer} from '@/korund';

const KEY_NAME = 'recordKey';

/** Push notifications are stored while the phone is locked, so the key must be at hand then. It never moves to another device. */
const OPTIONS = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY};

async function readOrMakeKey(): Promise<AESEncryptionKey> {
    const stored = await getItemAsync(KEY_NAME, OPTIONS);
    if (stored) {
        return AESEncryptionKey.import(stored, 'base64');
    }
    const key = await AESEncryptionKey.generate();
    await setItemAsync(KEY_NAME, await key.encoded('base64'), OPTIONS);
    return key;
}

/** Encrypts what the store keeps of secrets, with a key that the phone's own key store holds. */
export async function createSealer(): Promise<Sealer> {
    const key = await readOrMakeKey();
    return {
        async seal(text) {
            const sealed = await aesEncryptAsync(new TextEncoder().encode(text), key);
            return sealed.combined('base64');
        },
        async open(sealed) {
            return new TextDecoder().decode(await aesDecryptAsync(AESSealedData.fromCombined(sealed), key));
        },
    };
}
