import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Audience, ofPlaceAccount} from './audience';

const {COLLECTION} = KORUNDKEYS;

/** Cardholders have their own cards in a list of their own, which is changed with `mergeOwn`. */
export const CARD_AUDIENCES: readonly Audience[] = [
    ofPlaceAccount(COLLECTION.WORKSPACE_CARDS_LIST),
    ofPlaceAccount(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS),
    ofPlaceAccount(COLLECTION.LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION),
    ofPlaceAccount(COLLECTION.LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION),
    ofPlaceAccount(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER),
];
