import {Log} from '@/libs/base/Log';
import type {CorpayFormField} from '@/types';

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

/** People copy numbers in groups, as they stand on a card or a letter. Where nothing but the gaps breaks the rules, they are left out. */
export function closeGaps({validationRules = []}: Pick<CorpayFormField, 'validationRules'>, value: string): string {
    const breaksAny = (text: string) => validationRules.some(({regEx}) => breaksRule(regEx, text));
    const joined = value.replace(/\s+/g, '');
    return joined !== value && breaksAny(value) && !breaksAny(joined) ? joined : value;
}
