/*
 * Puts two bank accounts of the accountant into the records, one open and one still being set up.
 * Both pass through the same helper, which joins the shared details to what differs. The
 * accountant must exist before this runs.
 */
import {CONST} from '@/CONST';
import {createBankAccountID, maskNumber} from '../../records/banks/bankAccounts';
import {changeSetUp} from '../../records/banks/bankSetUps';
import type {DemoArea} from '../stage';
import {ACCOUNTANT, BAKERY_ID, BUILDERS_ID} from './coding';

const {STATE, STEP} = CONST.BANK_ACCOUNT;

/** The accountant's builders pay from their account. Her bakery has begun to connect one, and stopped at the questions about the company. */
export const addBankAccounts: DemoArea = ({records, ago}) => {
    const ownerID = records.accountIDOf(ACCOUNTANT);
    const own = records.as(ownerID);
    // The last parameter takes its type from changeSetUp, so the two can't drift apart.
    const connect = (policyID: string, accountNumber: string, change: Parameters<typeof changeSetUp>[2]) => {
        const achData = {policyID, bankAccountID: createBankAccountID()};
        const known = {accountNumber: maskNumber(accountNumber), routingNumber: '011401533', bankName: 'Harbour Bank', country: CONST.COUNTRY.US};
        // The bankAccountID made above goes into both the set-up and its change. The caller's
        // change is spread last and wins over the shared values.
        changeSetUp(own, {ownerID, triesLeft: 3, achData}, {...achData, ...known, currency: CONST.CURRENCY.USD, ...change}, ago(0));
    };
    connect(BUILDERS_ID, '9010', {state: STATE.OPEN, currentStep: STEP.ENABLE, addressName: 'Kestrel Builders'});
    connect(BAKERY_ID, '4415', {state: STATE.SETUP, currentStep: STEP.COMPANY, isOnfidoSetupComplete: true, firstName: 'Nora', lastName: 'Brandt'});
};
