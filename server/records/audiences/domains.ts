import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {type Audience, listDomainAdmins, ofPlaceAccount} from './audience';

const {DOMAIN, SAML_METADATA} = KORUNDKEYS.COLLECTION;

export const DOMAIN_AUDIENCES: readonly Audience[] = [
    {
        collection: DOMAIN,
        /** The domain's people too, once it is proved that they are: they can see what its admins look after. */
        listPeople: (store, domainID) => {
            const domain = store.get(memberKey(DOMAIN, domainID));
            const people = domain?.validated ? store.listPeopleAt(Str.extractEmailDomain(domain.email)) : [];
            return [...new Set([...listDomainAdmins(domain), ...people])];
        },
    },
    ofPlaceAccount(SAML_METADATA),
];
