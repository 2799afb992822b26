import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey} from '@/korund/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {changeBillingCard} from './paymentCards';

/** A card that its owner has to confirm with their bank. */
type SetupIntent = {accountID: number; fundID: number; isConfirmed?: boolean};

/** No device has a record under this key. */
const keyOf = (setupIntentID: string) => `cardSetupIntent_${setupIntentID}` as KorundKey<SetupIntent>;

export function noteSetupIntent({accountID, store}: Records, setupIntentID: string, fundID: number): void {
    store.set(keyOf(setupIntentID), {accountID, fundID});
}

/** @returns false for one that nobody has */
export function confirmSetupIntent(store: RecordStore, setupIntentID: string): boolean {
    const intent = store.get(keyOf(setupIntentID));
    if (intent) {
        store.set(keyOf(setupIntentID), {...intent, isConfirmed: true});
    }
    return !!intent;
}

/** Lets a confirmed card pay for the subscription. @returns false while there is none */
export function acceptConfirmedCard(records: Records): boolean {
    const {accountID, store} = records;
    const cards = Object.entries(store.getOwn(accountID, KORUNDKEYS.FUND_LIST) ?? {});
    const confirmed = cards.find(([, card]) => {
        const setupIntentID = card.accountData?.additionalData?.setupIntentID;
        return !!setupIntentID && store.get(keyOf(setupIntentID))?.isConfirmed;
    });
    if (confirmed) {
        const paying = {accountData: {additionalData: {isBillingCard: true, setupIntentID: null}}};
        changeBillingCard(records, () => records.mergeOwn(KORUNDKEYS.FUND_LIST, {[confirmed[0]]: paying}));
    }
    return !!confirmed;
}
