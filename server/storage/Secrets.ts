import {createCipheriv, createDecipheriv, createHmac, randomBytes, randomInt, timingSafeEqual} from 'node:crypto';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {IN_MEMORY} from './Database';

const KEY_BYTES = 32;
const NONCE_BYTES = 12;
const TAG_BYTES = 16;

/** Hashes and seals what the data file must not hold in the clear. The key lies in a file of its own beside it. */
export class Secrets {
    private readonly key: Buffer;

    constructor(databaseFile: string) {
        this.key = databaseFile === IN_MEMORY ? randomBytes(KEY_BYTES) : readOrCreateKey(`${databaseFile}.key`);
    }

    /** Codes have few digits, so a plain hash could be turned back by trying them all. The key prevents that. */
    hash(secret: string): string {
        return createHmac('sha256', this.key).update(secret).digest('hex');
    }

    matches(secret: string, hash: string): boolean {
        return timingSafeEqual(Buffer.from(this.hash(secret)), Buffer.from(hash));
    }

    /** For the one kind of secret that the server must read again: those of authenticator apps. */
    seal(text: string): string {
        const nonce = randomBytes(NONCE_BYTES);
        const cipher = createCipheriv('aes-256-gcm', this.key, nonce);
        const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
        return Buffer.concat([nonce, cipher.getAuthTag(), sealed]).toString('base64');
    }

    unseal(sealed: string): string {
        const bytes = Buffer.from(sealed, 'base64');
        const decipher = createDecipheriv('aes-256-gcm', this.key, bytes.subarray(0, NONCE_BYTES));
        decipher.setAuthTag(bytes.subarray(NONCE_BYTES, NONCE_BYTES + TAG_BYTES));
        return Buffer.concat([decipher.update(bytes.subarray(NONCE_BYTES + TAG_BYTES)), decipher.final()]).toString('utf8');
    }
}

export function createToken(): string {
    return randomBytes(KEY_BYTES).toString('base64url');
}

export function createDigits(length: number): string {
    return String(randomInt(10 ** length)).padStart(length, '0');
}

function readOrCreateKey(file: string): Buffer {
    if (existsSync(file)) {
        return Buffer.from(readFileSync(file, 'utf8').trim(), 'hex');
    }
    const key = randomBytes(KEY_BYTES);
    writeFileSync(file, key.toString('hex'), {mode: 0o600});
    return key;
}
