import {Log} from '@/libs/base/Log';

/** Whether a value breaks a rule that came from outside. One that this device can't read is no rule. */
export function breaksRule(regEx: string | undefined, value: string): boolean {
    if (!regEx) {
        return false;
    }
    try {
        return !new RegExp(regEx).test(value);
    } catch {
        Log.warn('[ValidationUtils] A rule of the provider cannot be read.', {regEx});
        return false;
    }
}
