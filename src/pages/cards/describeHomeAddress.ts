import {getCurrentAddress} from '@/libs/model/PersonalDetailsUtils';
import type {Maybe, PrivatePersonalDetails} from '@/types';

/** The address of somebody in one line. Empty when there is none. */
export function describeHomeAddress(details: Maybe<PrivatePersonalDetails>): string {
    const {street = '', city = '', state = '', zip = ''} = getCurrentAddress(details) ?? {};
    return [street.replaceAll('\n', ', '), city, `${state} ${zip}`.trim()].filter(Boolean).join(', ');
}
