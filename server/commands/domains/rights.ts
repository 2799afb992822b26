import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Domain} from '@/types';
import {listDomainAdmins} from '../../records/audiences/audience';
import {listClaims} from '../../records/workspaces/domains';
import type {Call} from '../command';
import {text, withExample} from '../parameters';
import {Refusal} from '../Refusal';

export const domainName = withExample(text, 'lighthouse.example');

/** What holds for every command that changes a domain: it decides who gets into the accounts of a whole company. */
export const FOR_ADMINS = {isDecision: true, changesAccess: true} as const;

/** Admins are named by their address. Who has not confirmed it may have signed up with somebody else's. */
const isDomainAdmin = ({account, accountID}: Call, domain: Domain) => !!account.isValidated && listDomainAdmins(domain).includes(accountID);

export function domainToManage(call: Call, name: string): Domain {
    const domain = listClaims(call.store, name).find((claim) => isDomainAdmin(call, claim));
    if (!domain) {
        throw Refusal.notFound('domain', name);
    }
    return domain;
}

export function domainOfAccount(call: Call, domainAccountID: number): Domain {
    const domain = call.store.get(memberKey(KORUNDKEYS.COLLECTION.DOMAIN, domainAccountID));
    if (!domain || !isDomainAdmin(call, domain)) {
        throw Refusal.notFound('domain', domainAccountID);
    }
    return domain;
}

/** Anybody can claim a name. Only who has proved that it is theirs decides how its people sign in. */
export function verifiedDomainToManage(call: Call, name: string): Domain {
    const domain = domainToManage(call, name);
    if (!domain.validated) {
        throw Refusal.notAllowed('Please verify the domain first.', 'domainNotVerified');
    }
    return domain;
}
