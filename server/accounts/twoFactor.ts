import {createHmac, randomBytes, timingSafeEqual} from 'node:crypto';

// Codes of authenticator apps, as RFC 6238 lays them down: six digits that change every half minute.

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const SECRET_BYTES = 20;
const STEP_MS = 30_000;
/** The clocks of phones differ a little. */
const ACCEPTED_STEPS = [0, -1, 1];

export function createTwoFactorSecret(): string {
    let bits = '';
    for (const byte of randomBytes(SECRET_BYTES)) {
        bits += byte.toString(2).padStart(8, '0');
    }
    return (bits.match(/.{5}/g) ?? []).map((group) => ALPHABET[Number.parseInt(group, 2)]).join('');
}

export function getTwoFactorCode(secret: string, time: number): string {
    return codeOfStep(secret, Math.floor(time / STEP_MS));
}

/** The step that a code belongs to, or nothing for a wrong one. A step at or before `lastStep` was used already. */
export function findTwoFactorStep(secret: string, code: string, time: number, lastStep: number): number | undefined {
    const typed = Buffer.from(code.trim().padEnd(6).slice(0, 7));
    return ACCEPTED_STEPS.map((offset) => Math.floor(time / STEP_MS) + offset).find((step) => {
        const right = Buffer.from(codeOfStep(secret, step));
        return step > lastStep && typed.length === right.length && timingSafeEqual(typed, right);
    });
}

function codeOfStep(secret: string, step: number): string {
    const counter = Buffer.alloc(8);
    counter.writeBigUInt64BE(BigInt(step));
    const digest = createHmac('sha1', decodeSecret(secret)).update(counter).digest();
    const offset = digest.readUInt8(digest.length - 1) & 0xf;
    return String((digest.readUInt32BE(offset) & 0x7fffffff) % 1_000_000).padStart(6, '0');
}

function decodeSecret(secret: string): Buffer {
    const bits = [...secret].map((letter) => ALPHABET.indexOf(letter).toString(2).padStart(5, '0')).join('');
    return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}
