import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getMember} from './getMember';

/** The rules that the user's company has for everybody with an address of its domain. */
export function getOwnSecurityGroup() {
    const domain = Korund.get(KORUNDKEYS.SESSION)?.email?.split('@').at(-1);
    return getMember(KORUNDKEYS.COLLECTION.SECURITY_GROUP, domain && Korund.get(KORUNDKEYS.MY_DOMAIN_SECURITY_GROUPS)?.[domain]);
}
