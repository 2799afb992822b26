/*
 * Seeds the bank accounts, settings and cards of the festival's card fund. The accounts are saved
 * first, because the settings name one of them as the account that pays. Two local helpers hold
 * what their calls have in common, so that each call shows only what sets one account or card
 * apart.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {CardNameValuePairs, CardState} from '@/types';
import {saveBankAccount} from '../../records/banks/bankAccounts';
import {issueCard} from '../../records/cards/ledgerraCards';
import type {DemoArea} from '../stage';
import {FESTIVAL_FUND_ID} from '../year';

const {LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;
const {COUNTRY, CURRENCY} = CONST;

/** The festival's own cards: Priya pays with one and has another to activate, and Tomas hasn't said yet where his is to be sent. */
export const addLedgerraCards: DemoArea = ({records, people: {maya, priya, tomas}, festival, services: {secrets}, ago}) => {
    const addAccount = (bankAccountID: number, addressName: string, accountNumber: string) =>
        saveBankAccount(
            records,
            {
                bankAccountID,
                addressName,
                accountNumber,
                isBusiness: true,
                additionalData: {country: COUNTRY.US, currency: CURRENCY.USD, bankName: 'Harbour Bank'},
            },
            maya.accountID,
        );
    // The ID 74_821 is repeated in the settings below and in the festival's achAccount in
    // money.ts, where the masked number ends in the same 4821. These places have to change
    // together.
    addAccount(74_821, 'Tidewater Festival', '4821');
    addAccount(74_833, 'Tidewater Reserve', '9933');
    // The settings are stored under the fund's ID, not the workspace's. The workspace is only
    // named in them, as the preferred policy.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, FESTIVAL_FUND_ID), {
        paymentBankAccountID: 74_821,
        preferredPolicy: festival.id,
        isMonthlySettlementAllowed: true,
    });
    const address = {street: '12 Harbour Lane', city: 'Portland', state: 'ME', zip: '04101', country: COUNTRY.US, current: true};
    // Private details are written for Priya alone. Tomas gets none here, which fits his card being
    // in the state STATE_NOT_ISSUED.
    records.mergeOwn(
        KORUNDKEYS.PRIVATE_PERSONAL_DETAILS,
        {legalFirstName: 'Priya', legalLastName: 'Raman', dob: '1991-04-12', phoneNumber: '+12075550142', addresses: [address]},
        priya.accountID,
    );
    // Each card belongs to the same workspace and fund and is issued as of now; holder, state and
    // limits come from the caller.
    const issue = (holderID: number, state: CardState, nameValuePairs: CardNameValuePairs) =>
        issueCard(records, secrets, {policyID: festival.id, fundID: FESTIVAL_FUND_ID, holderID, state, nameValuePairs}, ago(0));
    issue(priya.accountID, STATE.OPEN, {
        cardTitle: 'Stage props',
        limitType: LIMIT_TYPES.MONTHLY,
        unapprovedExpenseLimit: 250_000,
        isVirtual: true,
        issuedBy: maya.accountID,
    });
    issue(priya.accountID, STATE.NOT_ACTIVATED, {cardTitle: 'On the road', limitType: LIMIT_TYPES.SMART, unapprovedExpenseLimit: 100_000});
    issue(tomas.accountID, STATE.STATE_NOT_ISSUED, {cardTitle: "Tomas's card", limitType: LIMIT_TYPES.SMART, unapprovedExpenseLimit: 80_000});
};
