import {type DBSchema, openDB} from 'idb';
import type {Sealer} from '@/korund';
import {base64ToBytes, bytesToBase64} from './base64';

const DATABASE = 'ledgerra-keys';
const KEYS = 'keys';
const KEY_NAME = 'recordKey';
const NONCE_LENGTH = 12;

interface Schema extends DBSchema {
    [KEYS]: {key: string; value: CryptoKey};
}

async function readOrMakeKey(): Promise<CryptoKey> {
    const database = await openDB<Schema>(DATABASE, 1, {upgrade: (created) => void created.createObjectStore(KEYS)});
    try {
        // The first screen waits for the key, and only the first start has to make one.
        const known = await database.get(KEYS, KEY_NAME);
        if (known) {
            return known;
        }
        // Not extractable: scripts of the page can use the key, but nobody can read it out of the browser's database.
        const fresh = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
        // One transaction, so that two windows that start together agree on one key.
        const transaction = database.transaction(KEYS, 'readwrite');
        const stored = await transaction.store.get(KEY_NAME);
        if (!stored) {
            await transaction.store.put(fresh, KEY_NAME);
        }
        await transaction.done;
        return stored ?? fresh;
    } finally {
        database.close();
    }
}

/** Encrypts what the store keeps of secrets, with a key that only this browser has. */
export async function createSealer(): Promise<Sealer> {
    const key = await readOrMakeKey();
    return {
        async seal(text) {
            const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
            const sealed = new Uint8Array(await crypto.subtle.encrypt({name: 'AES-GCM', iv: nonce}, key, new TextEncoder().encode(text)));
            const combined = new Uint8Array(NONCE_LENGTH + sealed.length);
            combined.set(nonce);
            combined.set(sealed, NONCE_LENGTH);
            return bytesToBase64(combined);
        },
        async open(sealed) {
            const combined = base64ToBytes(sealed);
            const iv = combined.subarray(0, NONCE_LENGTH);
            return new TextDecoder().decode(await crypto.subtle.decrypt({name: 'AES-GCM', iv}, key, combined.subarray(NONCE_LENGTH)));
        },
    };
}
