import type {Translate} from '@/languages';
import {getCurrentAddress} from '@/libs/model/PersonalDetailsUtils';
import {formatAddress} from '@/libs/text/addresses';
import type {Maybe, PrivatePersonalDetails} from '@/types';

/** The address of somebody in one line. Empty when there is none. */
export function describeHomeAddress(details: Maybe<PrivatePersonalDetails>, translate: Translate): string {
    const address = getCurrentAddress(details);
    return address?.street ? formatAddress(address, translate) : '';
}
