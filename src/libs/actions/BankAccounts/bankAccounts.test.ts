import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {readRecords} from '../../../../tests/network/compareRecords';
import {testWriters} from '../../../../tests/network/refusals/testWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {
    addPersonalBankAccount,
    clearReimbursementAccountCreateCorpayBankAccount,
    connectBankAccountManually,
    createCorpayBankAccount,
    deletePaymentBankAccount,
    fetchCorpayFields,
    resetNonUSDBankAccount,
    resetUSDBankAccount,
    saveCorpayOnboardingBeneficialOwners,
    saveCorpayOnboardingCompanyDetails,
    setBankAccountFormValidationErrors,
    updatePersonalInformationForBankAccount,
    updateReimbursementAccountDraft,
} from '.';

const {BANK_ACCOUNT_LIST, NVP_LAST_PAYMENT_METHOD, PERSONAL_BANK_ACCOUNT, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {LEDGERRA, VBBA, ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const PERSONAL_ID = 'C0FFEE0000000001';

const bank = {routingNumber: '011401533', accountNumber: '1111222233331111'};
const achData = {bankAccountID: 7, policyID: ID, state: CONST.BANK_ACCOUNT.STATE.SETUP, accountNumber: 'XXXXXX1111'};

function fill() {
    return Korund.update([
        setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID), aWorkspace({achAccount: {bankAccountID: 7, accountNumber: 'XXXXXX1111'}})),
        setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, PERSONAL_ID), aWorkspace({id: PERSONAL_ID, type: CONST.POLICY.TYPE.PERSONAL})),
        setUpdate(BANK_ACCOUNT_LIST, {7: {methodID: 7, bankCurrency: 'USD', bankCountry: 'US', accountData: {state: CONST.BANK_ACCOUNT.STATE.OPEN}}}),
        setUpdate(REIMBURSEMENT_ACCOUNT, {achData, isLoading: false, shouldShowResetModal: false}),
    ]);
}

testWriters(fill, [[WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT, () => deletePaymentBankAccount(7), 'bankAccountList.7.errors']]);

const getMethods = (policyID: string) => Korund.get(NVP_LAST_PAYMENT_METHOD)?.[policyID];

test('what was paid from a deleted account is paid in the way that was used last, if that is another one', async () => {
    await Korund.set(NVP_LAST_PAYMENT_METHOD, {
        [PERSONAL_ID]: {iou: {name: LEDGERRA, bankAccountID: 7}, lastUsed: {name: LEDGERRA}},
        [ID]: {expense: {name: VBBA, bankAccountID: 7}, lastUsed: {name: ELSEWHERE}},
        older: VBBA,
    });
    deletePaymentBankAccount(7);
    await settle();
    expect([getMethods(PERSONAL_ID), getMethods(ID), getMethods('older')]).toEqual([{}, {expense: {name: ELSEWHERE}, lastUsed: {name: ELSEWHERE}}, VBBA]);
});

test('a refused account leaves alone how friends were paid, and an accepted one pays them', async () => {
    const habits = {iou: {name: ELSEWHERE}, lastUsed: {name: ELSEWHERE}};
    await Korund.set(NVP_LAST_PAYMENT_METHOD, {[PERSONAL_ID]: habits});
    const add = () => addPersonalBankAccount({...bank, plaidAccountID: 'checking', plaidAccessToken: 'access'});
    server.answer(() => ({jsonCode: 403}));
    add();
    await settle();
    expect(getMethods(PERSONAL_ID)).toEqual(habits);
    expect(Object.values(Korund.get(PERSONAL_BANK_ACCOUNT)?.errors ?? {})).toEqual(['walletPage.addBankAccountFailure']);
    server.answer(() => ({jsonCode: 200}));
    add();
    await settle();
    expect(getMethods(PERSONAL_ID)).toMatchObject({iou: {name: LEDGERRA}});
    expect(server.received(WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT).at(-1)?.parameters).toMatchObject({
        addressName: '',
        isSavings: 'false',
        setupType: 'plaid',
    });
});

test('a workspace that has never paid anybody pays from its first account', async () => {
    connectBankAccountManually(0, bank, ID);
    await settle();
    expect(getMethods(ID)).toEqual({expense: {name: VBBA}, lastUsed: {name: VBBA}});
    await Korund.merge(NVP_LAST_PAYMENT_METHOD, {[ID]: {expense: {name: ELSEWHERE}}});
    connectBankAccountManually(0, bank, ID);
    await settle();
    expect(getMethods(ID)).toMatchObject({expense: {name: ELSEWHERE}});
});

describe('starting over', () => {
    test.each([
        ['in US dollars', () => resetUSDBankAccount(ID, 7)],
        ['in other currencies', () => resetNonUSDBankAccount(ID)],
    ])('a refused reset %s brings the whole account back', async (_name, reset) => {
        server.answer(() => ({jsonCode: 403}));
        reset();
        expect(Korund.get(REIMBURSEMENT_ACCOUNT)).toMatchObject({isLoading: true, pendingAction: 'delete'});
        expect(Korund.get(REIMBURSEMENT_ACCOUNT)).not.toHaveProperty('achData');
        await settle();
        expect(Korund.get(REIMBURSEMENT_ACCOUNT)).toMatchObject({achData, isLoading: false});
        expect(Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID))?.achAccount).toMatchObject({bankAccountID: 7});
        expect(Korund.get(REIMBURSEMENT_ACCOUNT)).not.toHaveProperty('pendingAction');
    });

    test('nothing is sent before a bank knows of the account, nor without a workspace', async () => {
        resetUSDBankAccount(ID, undefined);
        expect(Korund.get(REIMBURSEMENT_ACCOUNT)).toEqual(CONST.REIMBURSEMENT_ACCOUNT.DEFAULT_DATA);
        expect(() => resetNonUSDBankAccount('')).toThrow('Missing policy when attempting to reset');
        await settle();
        expect(server.received(WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP)).toEqual([]);
    });
});

test('answers on the way are saved without anybody waiting, and never without a workspace', async () => {
    updatePersonalInformationForBankAccount(7, {firstName: 'Ada'}, undefined, true);
    updatePersonalInformationForBankAccount(7, {firstName: 'Ada'}, ID, false);
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)?.isLoading).toBe(false);
    await settle();
    expect(server.received(WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT)).toHaveLength(1);
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)?.draftStep).toBe(CONST.BANK_ACCOUNT.STEP.REQUESTOR);
    updateReimbursementAccountDraft({firstName: 'Bea'});
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)).not.toHaveProperty('draftStep');
});

test('only the fields that are wrong now have an error', async () => {
    setBankAccountFormValidationErrors({firstName: {1: 'Wrong'}, dob: {1: 'Wrong'}});
    setBankAccountFormValidationErrors({dob: {2: 'Wrong'}});
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)?.errorFields).toEqual({dob: {2: 'Wrong'}});
});

test('the success of one step abroad is forgotten, so that the next is not done before it was sent', async () => {
    createCorpayBankAccount({accountNumber: '1'}, ID);
    await settle();
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)?.isSuccess).toBe(true);
    clearReimbursementAccountCreateCorpayBankAccount();
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)).not.toHaveProperty('isSuccess');
    server.answer(() => ({jsonCode: 403}));
    saveCorpayOnboardingCompanyDetails({companyName: 'Ada & Co'}, 7);
    await settle();
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)).toMatchObject({isSuccess: false, isSavingCorpayOnboardingCompanyFields: false});
});

test('a failed request for fields is told apart from a country that has none', async () => {
    await Korund.set(KORUNDKEYS.CORPAY_FIELDS, {bankCountry: 'DE', formFields: [{id: 'iban', label: 'IBAN'}]});
    server.answer(() => ({jsonCode: 500}));
    fetchCorpayFields('GB', 'GBP');
    expect(Korund.get(KORUNDKEYS.CORPAY_FIELDS)).not.toHaveProperty('formFields');
    await settle();
    expect([Korund.get(KORUNDKEYS.CORPAY_FIELDS)?.isSuccess, Korund.get(PERSONAL_BANK_ACCOUNT)?.isLoading]).toEqual([false, false]);
    expect(Korund.get(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT)).toEqual({bankCountry: 'GB', bankCurrency: 'GBP'});
});

test('papers about people never lie in the queue, and a lost connection is told', async () => {
    server.answer(() => 'DROP');
    saveCorpayOnboardingBeneficialOwners({bankAccountID: 7, inputs: '{"beneficialOwner_1_ssnLast4": "8642"}'});
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)?.isSavingCorpayOnboardingBeneficialOwnersFields).toBe(true);
    await waitUntil('the step has ended', () => Korund.get(REIMBURSEMENT_ACCOUNT)?.isSavingCorpayOnboardingBeneficialOwnersFields === false);
    expect(JSON.stringify(await readRecords(Korund))).not.toContain('8642');
    expect(Korund.get(REIMBURSEMENT_ACCOUNT)).toMatchObject({isSuccess: false, errors: expect.anything()});
});
