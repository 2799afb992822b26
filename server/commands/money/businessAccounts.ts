/*
 * Takes a workspace's bank account in US dollars from its first answers to the state OPEN.
 * Connecting makes or reuses a set-up; the later commands look it up through getSetUp, check what
 * was sent and hand changeSetUp the new answers and the next step. The set-up carries everything
 * between calls: achData holds the answers, state and step, triesLeft the guesses that remain.
 * Accepting the contract turns SETUP into PENDING and sends the test deposits, and the validating
 * command needs PENDING before it opens the account. A refusal comes before the set-up is changed,
 * except for wrong deposit amounts, where the lost try is written first.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ACHData} from '@/types';
import {bank} from '../../outside/bank';
import {CHECK_RESULTS} from '../../outside/identityCheck';
import {meets} from '../../outside/system';
import {endSetUp} from '../../records/banks/accountRemoval';
import {createBankAccountID, maskNumber} from '../../records/banks/bankAccounts';
import {addBankDays} from '../../records/banks/bankDays';
import {type BankSetUp, changeSetUp, findSetUp, requireUnfinished, showSetUp} from '../../records/banks/bankSetUps';
import {createID} from '../../records/builders';
import {type Call, command} from '../command';
import {anyText, flag, id, json, number, oneOf, optional, record, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {refuseAnswer} from './refuseAnswer';

// A workspace's account in US dollars is set up step by step. Each answer says which step comes next.

const {STATE, STEP} = CONST.BANK_ACCOUNT;
const {ONFIDO_APPLICANT_ID, ONFIDO_TOKEN, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;

/**
 * Sending the account number again for a set-up in dollars keeps the count it has, so it does not
 * start again at three.
 */
const MOST_TRIES = 3;
/**
 * Feeds the expected date that the page shows. The message about the deposits goes out at once,
 * and validating does not wait for the date.
 */
const DEPOSIT_BANK_DAYS = 2;
/** What the bank has sent to see whose account it is, in cents. */
export const TEST_DEPOSITS = [5, 17, 42];

/**
 * The workspace finds the set-up, and the account number then has to match the one stored in it.
 */
const ofAccount = {bankAccountID: number, policyID: id};

/**
 * Returns the set-up of a workspace that the caller may manage. The result of policyToManage is
 * dropped: it is called for its check, before anything is looked up.
 */
function getSetUp({records}: Call, {bankAccountID, policyID}: {bankAccountID: number; policyID: string}): BankSetUp {
    records.policyToManage(policyID);
    const setUp = findSetUp(records.store, policyID);
    // Without a set-up the left side is undefined and equals no number, so "nothing begun" and
    // "another account" are refused alike.
    if (setUp?.achData.bankAccountID !== bankAccountID) {
        throw Refusal.notFound('bank account', bankAccountID);
    }
    // Comes after the comparison, so a number that does not match is not found, whatever state the
    // set-up is in.
    requireUnfinished(setUp);
    return setUp;
}

/**
 * Set-ups abroad are found by the same findSetUp, so one of them can turn up here. A set-up
 * without a currency counts as not in dollars.
 */
const isInDollars = ({achData}: BankSetUp): boolean => achData.currency === CONST.CURRENCY.USD;

/** Answers that were sent, without the names of what was not. */
const keep = (answers: Record<string, unknown>): Partial<ACHData> => Object.fromEntries(Object.entries(answers).filter(([, value]) => value !== undefined));

/**
 * Stays a text so that a leading zero survives, as in 011401533. The run functions test the length
 * with their own patterns.
 */
const digits = (example: string) => withExample(text, example);

/**
 * All optional, because a half-filled form is saved too. What has to be there at the end is tested
 * when confirm is set.
 */
const personParameters = {
    firstName: optional(text),
    lastName: optional(text),
    dob: optional(text),
    ssnLast4: optional(digits('1234')),
    requestorAddressStreet: optional(text),
    requestorAddressCity: optional(text),
    requestorAddressState: optional(text),
    requestorAddressZipCode: optional(text),
};

const companyParameters = {
    companyName: optional(text),
    companyTaxID: optional(digits('123456789')),
    companyPhone: optional(text),
    website: optional(anyText),
    addressStreet: optional(text),
    addressCity: optional(text),
    addressState: optional(text),
    addressZipCode: optional(text),
    incorporationType: optional(text),
    incorporationDate: optional(text),
    incorporationState: optional(text),
    industryCode: optional(anyText),
    hasNoConnectionToCannabis: optional(flag),
};

/**
 * The order of the values in STEP matters: keepPlace compares positions in this list to tell
 * earlier steps from later ones.
 */
const STEPS: readonly string[] = Object.values(STEP);

/** Whoever has gone back to an earlier step, or has nothing sent yet, stays where they are. */
function keepPlace(begun: ACHData | undefined, localCurrentStep: string, subStep: string): Partial<ACHData> {
    // The client can send any text here. One that is no step gives undefined, and then the stored
    // step stands.
    const currentStep = Object.values(STEP).find((step) => step === localCurrentStep);
    // With a stored step at index 3, a wish for index 1 is granted and one for index 4 is not. An
    // unknown name has index -1 and would pass, which is why currentStep is tested as well.
    const isReached = !begun?.currentStep || STEPS.indexOf(localCurrentStep) <= STEPS.indexOf(begun.currentStep);
    // Past SETUP the stored step decides, and a wish to go back is ignored.
    const isChangeable = !begun?.state || begun.state === STATE.SETUP;
    const setupType = Object.values(CONST.BANK_ACCOUNT.SETUP_TYPE).find((type) => type && type === subStep);
    return currentStep && isReached && isChangeable ? {currentStep, ...(setupType && {subStep: setupType})} : {};
}

function sendTestDeposits({account, mailbox}: Call): void {
    // 5, 17 and 42 cents become "$0.05, $0.17, $0.42".
    const amounts = TEST_DEPOSITS.map((cents) => `$${(cents / 100).toFixed(2)}`).join(', ');
    mailbox.send({recipient: account.login, subject: 'Your bank: three small deposits', body: `Three deposits are on your account: ${amounts}.`});
}

/** Compared as numbers, in any order: people read them off their statement as they stand there. */
function areTestDeposits(validateCode: string): boolean {
    // ".42,.05,.17" becomes 42, 5, 17. Rounding takes away what multiplying fractions leaves over.
    // A part that is no number becomes NaN and cannot match, and a trailing comma adds a 0 that
    // spoils the match too.
    const cents = validateCode.split(',').map((amount) => Math.round(Number(amount) * 100));
    // Only the typed amounts are sorted, so TEST_DEPOSITS has to stay in ascending order. Without
    // the comparison function 17 would come before 5, as text does.
    return cents.toSorted((one, other) => one - other).join() === TEST_DEPOSITS.join();
}

export const businessAccountCommands = [
    command({
        name: READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE,
        parameters: {stepToOpen: anyText, subStep: anyText, localCurrentStep: anyText, policyID: id},
        run: ({records}, {localCurrentStep, policyID, subStep}) => {
            const {achAccount} = records.policyToManage(policyID);
            const open = achAccount?.bankAccountID && achAccount.state === STATE.OPEN ? {...achAccount, state: STATE.OPEN} : undefined;
            const {accountNumber, addressName, bankAccountID = 0, bankName} = open ?? {};
            const setUp = findSetUp(records.store, policyID);
            // A stored set-up goes before the open account. An open account without one is shown
            // as if it were a set-up that has reached ENABLE.
            const begun =
                setUp?.achData ?? (open && {policyID, bankAccountID, accountNumber, addressName, bankName, state: STATE.OPEN, currentStep: STEP.ENABLE});
            // The order of the spreads counts: the place from keepPlace comes last and replaces
            // the stored step.
            return showSetUp(records, {policyID, ...begun, ...keepPlace(begun, localCurrentStep, subStep)}, setUp?.triesLeft);
        },
    }),

    ...[WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY, WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID].map((name) =>
        command({
            name,
            isForOwnerOnly: true,
            movesMoney: true,
            parameters: {
                ...ofAccount,
                routingNumber: digits('011401533'),
                accountNumber: digits('1111222233331111'),
                bank: optional(anyText),
                plaidAccountID: optional(anyText),
                plaidMask: optional(anyText),
                isSavings: optional(flag),
            },
            run: (call, {accountNumber, bank: bankName, bankAccountID, isSavings, plaidAccountID, plaidMask: mask, policyID, routingNumber}) => {
                const policy = call.records.policyToManage(policyID);
                if (policy.achAccount?.state === STATE.OPEN) {
                    throw Refusal.notAllowed('The workspace has an account already.');
                }
                if (!/^\d{9}$/.test(routingNumber)) {
                    throw refuseAnswer('routingNumber', 'bankAccount.error.routingNumber');
                }
                // With 0 as the number, a set-up that the workspace has already is taken up again
                // instead of a second one being made. Any other number has to pass getSetUp.
                const known = bankAccountID ? getSetUp(call, {bankAccountID, policyID}) : findSetUp(call.store, policyID);
                // A number that stands already comes back as it is shown. That of an account in another currency is none here.
                const isKnown = !!known && isInDollars(known) && accountNumber === known.achData.accountNumber;
                // Only the masked number is stored, so one that comes back unchanged is spared the
                // test for 4 to 17 digits. The bank is asked only about a number that got this
                // far.
                if (!(isKnown || /^\d{4,17}$/.test(accountNumber)) || meets(call, bank, 'unknownAccount')) {
                    throw refuseAnswer('accountNumber', 'bankAccount.error.accountNumber');
                }
                const accountID = known?.achData.bankAccountID ?? createBankAccountID();
                const setUp: BankSetUp = known ?? {ownerID: call.accountID, triesLeft: MOST_TRIES, achData: {policyID, bankAccountID: accountID}};
                // One that was begun in another currency has had no tries.
                const triesLeft = isInDollars(setUp) ? setUp.triesLeft : MOST_TRIES;
                const details = {accountNumber: maskNumber(accountNumber), bankName, isSavings, mask, plaidAccountID, routingNumber};
                // Connecting again leads back to REQUESTOR, even from a later step. Country and
                // currency turn a set-up begun abroad into one in dollars, so the tries are worked
                // out above, while the old currency can still be read.
                const begun = {state: STATE.SETUP, currentStep: STEP.REQUESTOR, country: CONST.COUNTRY.US, currency: CONST.CURRENCY.USD};
                return changeSetUp(call.records, setUp, {policyID, bankAccountID: accountID, ...keep(details), ...begun}, call.now, {triesLeft});
            },
        }),
    ),

    /** Saves answers on the way too. The number of the person is never kept. */
    command({
        name: WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT,
        isForOwnerOnly: true,
        parameters: {...ofAccount, ...personParameters, confirm: flag},
        // Taking ssnLast4 and confirm out by name keeps both out of answers, and so out of what is
        // saved.
        run: (call, {bankAccountID, confirm, policyID, ssnLast4, ...answers}) => {
            const setUp = getSetUp(call, {bankAccountID, policyID});
            if (!confirm) {
                return changeSetUp(call.records, setUp, keep(answers), call.now);
            }
            if (!/^\d{4}$/.test(ssnLast4 ?? '') || meets(call, bank, 'unknownPerson')) {
                throw refuseAnswer('ssnLast4', 'bankAccount.error.ssnLast4');
            }
            // The step stays at REQUESTOR because the identity check belongs to it. Confirming
            // again asks for a new check, even if one was complete.
            const answer = changeSetUp(call.records, setUp, {...keep(answers), isOnfidoSetupComplete: false, currentStep: STEP.REQUESTOR}, call.now);
            call.records.setOwn(ONFIDO_TOKEN, `check-${createID()}`);
            call.records.setOwn(ONFIDO_APPLICANT_ID, String(call.accountID));
            return answer;
        },
    }),

    command({
        name: WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT,
        isForOwnerOnly: true,
        parameters: {...ofAccount, onfidoData: record({outcome: oneOf(...CHECK_RESULTS)})},
        run: (call, {onfidoData: {outcome}, ...sent}) => {
            const setUp = getSetUp(call, sent);
            // Thrown before anything is written, so the token stays in place after a check that
            // failed.
            if (outcome !== 'clear') {
                throw new Refusal(`The identity check has ended with "${outcome}".`);
            }
            const answer = changeSetUp(call.records, setUp, {isOnfidoSetupComplete: true, currentStep: STEP.COMPANY}, call.now);
            call.records.setOwn(ONFIDO_TOKEN, null);
            call.records.setOwn(ONFIDO_APPLICANT_ID, null);
            return answer;
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT,
        isForOwnerOnly: true,
        parameters: {...ofAccount, ...companyParameters, confirm: flag},
        run: (call, {bankAccountID, confirm, policyID, ...answers}) => {
            const setUp = getSetUp(call, {bankAccountID, policyID});
            // 123456789 and 12-3456789 pass, 123-456789 does not. Without confirm a number that is
            // half typed can be saved.
            if (confirm && (!/^\d{2}-?\d{7}$/.test(answers.companyTaxID ?? '') || meets(call, bank, 'unknownCompany'))) {
                throw refuseAnswer('companyTaxID', 'bankAccount.error.taxID');
            }
            // The company's name also becomes the name on the account. If it was not sent, keep
            // drops both.
            const {companyName: addressName} = answers;
            return changeSetUp(call.records, setUp, keep({...answers, addressName, ...(confirm && {currentStep: STEP.BENEFICIAL_OWNERS})}), call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT,
        isForOwnerOnly: true,
        parameters: {...ofAccount, ownsMoreThan25Percent: flag, beneficialOwners: withExample(json, []), beneficialOwnerKeys: optional(anyText)},
        run: (call, {bankAccountID, beneficialOwnerKeys = '', beneficialOwners, ownsMoreThan25Percent, policyID}) => {
            const setUp = getSetUp(call, {bankAccountID, policyID});
            // The parameter takes any JSON, and whatever is not a list counts as no owners.
            const owners = Array.isArray(beneficialOwners) ? beneficialOwners : [];
            // Whoever sends this counts as one owner if they say so: three others and themselves
            // make 4 and pass, four others and themselves make 5.
            if (owners.length + Number(ownsMoreThan25Percent) > 4) {
                throw new Refusal('No more than four people can own 25% each.');
            }
            // Object() turns null into an empty object, so such an entry fails the pattern instead
            // of breaking the lookup.
            const isWrong = (owner: unknown) => !/^\d{4}$/.test(String(Reflect.get(Object(owner), 'ssnLast4'))) || meets(call, bank, 'unknownOwner');
            const wrongIndex = owners.findIndex(isWrong);
            if (wrongIndex >= 0) {
                // The keys have to come in the order of the owners. With "a,b" and the second
                // owner wrong, the error goes to beneficialOwner_b_ssnLast4.
                throw refuseAnswer(`beneficialOwner_${beneficialOwnerKeys.split(',')[wrongIndex]}_ssnLast4`, 'bankAccount.error.ssnLast4');
            }
            const names = owners.map((owner) => [Reflect.get(Object(owner), 'firstName'), Reflect.get(Object(owner), 'lastName')].join(' '));
            return changeSetUp(call.records, setUp, {ownsMoreThan25Percent, beneficialOwners: names, currentStep: STEP.ACH_CONTRACT}, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {...ofAccount, isAuthorizedToUseBankAccount: flag, certifyTrueInformation: flag, acceptTermsAndConditions: flag},
        run: (call, {bankAccountID, policyID, ...declarations}) => {
            const setUp = getSetUp(call, {bankAccountID, policyID});
            // ACH_CONTRACT is the step that the owners' command stores. The rest parameter holds
            // just the three declarations, and a single false among them refuses.
            if (setUp.achData.currentStep !== STEP.ACH_CONTRACT || Object.values(declarations).includes(false)) {
                throw Refusal.notAllowed('The bank wants all answers, and all three declarations.');
            }
            const validateCodeExpectedDate = new Date(addBankDays(call.clock.now(), DEPOSIT_BANK_DAYS)).toISOString().slice(0, 10);
            const answer = changeSetUp(
                call.records,
                setUp,
                {...declarations, state: STATE.PENDING, currentStep: STEP.VALIDATION, validateCodeExpectedDate},
                call.now,
            );
            // Follows the change, so no deposits are announced if saving throws.
            sendTestDeposits(call);
            return answer;
        },
    }),

    command({
        name: WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {...ofAccount, validateCode: withExample(text, '.05,.17,.42')},
        run: (call, {validateCode, ...sent}) => {
            const setUp = getSetUp(call, sent);
            // At zero tries even the right amounts are refused, because this comes before they are
            // compared.
            if (setUp.achData.state !== STATE.PENDING || setUp.triesLeft === 0) {
                throw Refusal.notAllowed('The account is not waiting for these amounts.');
            }
            // The workspace's currency can change between the contract and this call.
            if (call.store.getPolicy(sent.policyID)?.outputCurrency !== CONST.CURRENCY.USD) {
                throw Refusal.notAllowed('The workspace pays in another currency by now.');
            }
            if (!areTestDeposits(validateCode)) {
                const triesLeft = setUp.triesLeft - 1;
                // Written before the refusal is thrown, or a wrong guess would cost nothing. Three
                // wrong guesses lead from 3 to 2, 1 and 0, and the third sets maxAttemptsReached.
                changeSetUp(call.records, setUp, {}, call.now, {triesLeft});
                call.records.mergeOwn(REIMBURSEMENT_ACCOUNT, {maxAttemptsReached: triesLeft === 0});
                throw refuseAnswer('amount1', 'connectBankAccountStep.wrongAmounts', true);
            }
            return changeSetUp(call.records, setUp, {state: STATE.OPEN, currentStep: STEP.ENABLE}, call.now);
        },
    }),

    /** Starts over, or takes an open account from the workspace. */
    command({
        name: WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {policyID: id},
        run: ({records, now}, {policyID}) => {
            // Called for its check alone, before anything is ended.
            records.policyToManage(policyID);
            endSetUp(records, policyID, now);
        },
    }),
];
