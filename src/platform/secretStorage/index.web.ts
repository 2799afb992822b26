import {createSealer} from '@/platform/keyStore';

/** Small secrets, encrypted with a key that only this browser has. */
export async function readSecret(key: string): Promise<string | null> {
    const sealed = localStorage.getItem(key);
    return sealed && (await createSealer()).open(sealed);
}

export async function writeSecret(key: string, secret: string): Promise<void> {
    localStorage.setItem(key, await (await createSealer()).seal(secret));
}

export async function removeSecret(key: string): Promise<void> {
    localStorage.removeItem(key);
}
