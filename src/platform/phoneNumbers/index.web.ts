import type {ParsedPhoneNumber, PhoneNumberParseOptions} from 'awesome-phonenumber';
import {TrackedValue} from '@/korund';

export type {ParsedPhoneNumber};

// The numbering plans of all countries are too large for the first script. Every page that comes later waits for them.
// Until they are there, the first screen shows a number as it is stored.

let parse: ((text: string, options?: PhoneNumberParseOptions) => ParsedPhoneNumber) | undefined;
let wasMissed = false;
const haveComeLate = new TrackedValue(false);

/** Never fails: without a connection the next call tries again. */
export async function loadPhoneNumbers(): Promise<void> {
    try {
        parse ??= (await import('./library')).parsePhoneNumber;
    } catch {
        return;
    }
    if (wasMissed) {
        wasMissed = false;
        haveComeLate.set(true);
    }
}

/** True once numbers that were shown as they are stored have to be written anew. Computations follow it. */
export function havePhoneNumbersComeLate(): boolean {
    return haveComeLate.get();
}

export function parsePhoneNumber(text: string, options?: PhoneNumberParseOptions): ParsedPhoneNumber {
    if (parse) {
        return parse(text, options);
    }
    if (/^[\d\s+()-]+$/.test(text)) {
        wasMissed = true;
        haveComeLate.get();
        loadPhoneNumbers();
    }
    return {valid: false, possible: false, possibility: 'unknown'};
}
