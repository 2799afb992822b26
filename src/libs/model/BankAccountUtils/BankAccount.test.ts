/*
 * Checks what BankAccount answers for a sparse record and for one with additional data.
 */
import {CONST} from '@/CONST';
import {BankAccount, hasCreditBankAccount} from '.';

const {STATE} = CONST.BANK_ACCOUNT;
const place = {bankCurrency: 'USD', bankCountry: 'US'};

test('an account about which little is known is taken for an American one that lacks its owners', () => {
    const account = new BankAccount({...place, methodID: 7, accountData: {state: STATE.OPEN}});
    expect([account.getCountry(), account.getCurrency(), account.getBankName(), account.hasInternationalWireDetails()]).toEqual(['US', 'USD', '', false]);
    // Without a list of owners an open account needs the upgrade; one still in set-up does not.
    expect([account.needsToUpgrade(), new BankAccount({...place, accountData: {state: STATE.SETUP}}).needsToUpgrade()]).toEqual([true, false]);
    expect(hasCreditBankAccount(undefined)).toBe(false);
});

test('the pages of the set-up get its fields, of which the provider’s own win', () => {
    // An empty list of owners is still a list, so needsToUpgrade is false below.
    const additionalData = {currency: 'EUR', fieldsType: 'international', beneficialOwners: []};
    const accountData = {accountNumber: 'XXXX1111', addressName: 'Studio', allowDebit: true, state: STATE.PENDING, additionalData};
    const account = new BankAccount({...place, methodID: 7, accountData});
    expect(account.toACHData()).toMatchObject({bankAccountID: 7, state: STATE.PENDING, currency: 'EUR', needsToUpgrade: false});
    // The client ID joins the number, the name and an empty routing number with the transaction
    // type.
    expect([account.isVerified(), account.hasInternationalWireDetails(), account.getClientID()]).toEqual([false, true, 'xxxx1111studiowithdrawal']);
});
