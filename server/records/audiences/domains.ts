import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {type Audience, listDomainAdmins, ofPlaceAccount} from './audience';

const {DOMAIN, SAML_METADATA} = KORUNDKEYS.COLLECTION;

export const DOMAIN_AUDIENCES: readonly Audience[] = [
    {collection: DOMAIN, listPeople: (store, domainID) => listDomainAdmins(store.get(memberKey(DOMAIN, domainID)))},
    ofPlaceAccount(SAML_METADATA),
];
