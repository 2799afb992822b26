import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {calculateWalletTransferBalanceFee, isWalletActivated} from '@/libs/model/PaymentUtils/facts/paymentTypes';
import type {UserWallet} from '@/types';
import {CHECK_RESULTS, identityCheck} from '../../outside/identityCheck';
import {meets} from '../../outside/system';
import {getOwnAccount} from '../../records/banks/bankAccounts';
import {writeStatement} from '../../records/banks/statementPaper';
import {deliverWaiting, getWalletBalance, withdrawBalance} from '../../records/banks/transfers';
import {readWalletStatement} from '../../records/banks/walletStatement';
import {createID} from '../../records/builders';
import {describePerson} from '../../records/reports/invoiceParties';
import {type Call, command} from '../command';
import {anyText, flag, listOf, number, oneOf, optional, record, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {getOwnCard} from './paymentCards';

const {STEP, ERROR, TIER_NAME, TRANSFER_METHOD_TYPE} = CONST.WALLET;
const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {FORMS, USER_WALLET, WALLET_ADDITIONAL_DETAILS, WALLET_ONFIDO} = KORUNDKEYS;

/** Only the person could answer these. */
const QUESTIONS = [
    {type: 'previousStreet', prompt: 'On which of these streets have you lived?', answer: ['Lantern Street', 'Cooper Road', 'None of these']},
    {type: 'carColor', prompt: 'Which color had your first car?', answer: ['Green', 'Silver', 'I never had one']},
    {type: 'employer', prompt: 'For which of these have you worked?', answer: ['Northlight Frames', 'Harbour Tea', 'None of these']},
];

function getWallet({accountID, store}: Pick<Call, 'accountID' | 'store'>): UserWallet {
    return store.getOwn(accountID, USER_WALLET) ?? {tierName: TIER_NAME.SILVER, currentBalance: 0};
}

function requireStep(call: Call, ...steps: UserWallet['currentStep'][]): void {
    const {currentStep} = getWallet(call);
    if (!steps.includes(currentStep)) {
        throw Refusal.notAllowed(`The wallet is at "${currentStep ?? 'no step'}", which is another one.`);
    }
}

const refuseField = (field: 'dob' | 'ssn', error: string, errorCode: string | null = null) =>
    new Refusal(`"${field}" is wrong.`, {
        korundData: [
            mergeUpdate(WALLET_ADDITIONAL_DETAILS, {errorCode}),
            mergeUpdate(FORMS.WALLET_ADDITIONAL_DETAILS, {errorFields: {[field]: {[Date.now() * 1000]: error}}}),
        ],
    });

/** Who they are could not be proved. Only people can help from here on. */
function failCheck({records}: Call): void {
    records.mergeOwn(USER_WALLET, {errorCode: ERROR.KYC, shouldShowFailedKYC: true});
}

const ssn = withExample(text, '1234');

export const walletCommands = [
    command({
        name: READ_COMMANDS.OPEN_PAYMENTS_PAGE,
        parameters: {includePartiallySetupBankAccounts: optional(flag)},
        run: ({accountID, store}) => ({
            korundData: [KORUNDKEYS.BANK_ACCOUNT_LIST, KORUNDKEYS.FUND_LIST, KORUNDKEYS.CARD_LIST, USER_WALLET].map((key) =>
                mergeUpdate<unknown>(key, store.getOwn<unknown>(accountID, key) ?? {}),
            ),
        }),
    }),

    command({
        name: READ_COMMANDS.OPEN_ENABLE_PAYMENTS_PAGE,
        parameters: {},
        run: (call) => {
            const {accountID, records, store} = call;
            if (!store.getOwn(accountID, USER_WALLET)?.tierName) {
                records.mergeOwn(USER_WALLET, {tierName: TIER_NAME.SILVER, currentBalance: 0, currentStep: STEP.ADDITIONAL_DETAILS});
            }
            return {korundData: [mergeUpdate(USER_WALLET, getWallet(call))]};
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET,
        isForOwnerOnly: true,
        parameters: {
            legalFirstName: text,
            legalLastName: text,
            phoneNumber: text,
            dob: withExample(text, '1990-01-31'),
            ssn,
            addressStreet: text,
            addressCity: text,
            addressState: text,
            addressZip: text,
        },
        run: (call, {ssn: digits, addressZip: addressZipCode, ...details}) => {
            const {records} = call;
            const needsWhole = meets(call, identityCheck, 'fullSSN') && digits.length < 9;
            if (needsWhole) {
                throw refuseField('ssn', 'additionalDetailsStep.ssnFull9Error', ERROR.SSN);
            }
            if (!/^(\d{4}|\d{9})$/.test(digits)) {
                throw refuseField('ssn', 'bankAccount.error.ssnLast4');
            }
            if (meets(call, identityCheck, 'failed')) {
                failCheck(call);
                return;
            }
            const hasQuestions = meets(call, identityCheck, 'questions');
            records.mergeOwn(WALLET_ADDITIONAL_DETAILS, {
                ...details,
                addressZipCode,
                errorCode: null,
                ...(hasQuestions ? {questions: QUESTIONS, idNumber: createID()} : {questions: null, idNumber: null}),
            });
            records.mergeOwn(USER_WALLET, {errorCode: null, currentStep: hasQuestions ? STEP.ADDITIONAL_DETAILS_KBA : STEP.ONFIDO});
        },
    }),

    command({
        name: WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET,
        isForOwnerOnly: true,
        parameters: {idologyAnswers: listOf(record({question: text, answer: text})), idNumber: text},
        run: (call, {idNumber}) => {
            const {accountID, records, store} = call;
            requireStep(call, STEP.ADDITIONAL_DETAILS_KBA);
            if (store.getOwn(accountID, WALLET_ADDITIONAL_DETAILS)?.idNumber !== idNumber) {
                throw Refusal.notFound('identity check', idNumber);
            }
            records.mergeOwn(WALLET_ADDITIONAL_DETAILS, {questions: null, idNumber: null});
            if (meets(call, identityCheck, 'wrongAnswers')) {
                failCheck(call);
            } else {
                records.mergeOwn(USER_WALLET, {currentStep: STEP.ONFIDO});
            }
        },
    }),

    command({
        name: READ_COMMANDS.OPEN_ONFIDO_FLOW,
        parameters: {},
        run: ({accountID}) => ({korundData: [mergeUpdate(WALLET_ONFIDO, {sdkToken: `check-${createID()}`, applicantID: String(accountID)})]}),
    }),

    command({
        name: WRITE_COMMANDS.VERIFY_IDENTITY,
        isForOwnerOnly: true,
        parameters: {onfidoData: record({outcome: oneOf(...CHECK_RESULTS)})},
        run: (call, {onfidoData: {outcome}}) => {
            requireStep(call, STEP.ONFIDO, STEP.TERMS);
            if (outcome === 'unreadable') {
                throw new Refusal('The passport could not be read.', {
                    korundData: [mergeUpdate(WALLET_ONFIDO, {fixableErrors: ['originalDocumentNeeded']})],
                });
            }
            if (outcome === 'otherPerson') {
                failCheck(call);
                return;
            }
            call.records.mergeOwn(USER_WALLET, {currentStep: STEP.TERMS, errorCode: null});
        },
    }),

    /** From here on the wallet can be used, and what others have paid into it meanwhile has arrived. */
    command({
        name: WRITE_COMMANDS.ACCEPT_WALLET_TERMS,
        isForOwnerOnly: true,
        parameters: {hasAcceptedTerms: flag, reportID: anyText},
        run: (call, {hasAcceptedTerms}) => {
            requireStep(call, STEP.TERMS);
            if (!hasAcceptedTerms) {
                throw new Refusal('The terms have to be accepted.');
            }
            call.records.mergeOwn(USER_WALLET, {
                tierName: TIER_NAME.GOLD,
                currentStep: null,
                errorCode: null,
                shouldShowFailedKYC: null,
                isPendingOnfidoResult: null,
            });
            deliverWaiting(call.records, call.accountID, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.TRANSFER_WALLET_BALANCE,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {bankAccountID: optional(number), fundID: optional(number)},
        run: ({accountID, now, records, store}, {bankAccountID, fundID}) => {
            if (!isWalletActivated(store.getOwn(accountID, USER_WALLET))) {
                throw Refusal.notAllowed('The wallet is not enabled.');
            }
            const isInstant = bankAccountID === undefined;
            const target = isInstant ? getOwnCard(records, fundID ?? 0) : getOwnAccount(records, bankAccountID);
            if (target.accountType !== (isInstant ? DEBIT_CARD : PERSONAL_BANK_ACCOUNT)) {
                throw Refusal.notAllowed('The balance goes to an account of your own.');
            }
            const balance = getWalletBalance(store, accountID);
            const fee = calculateWalletTransferBalanceFee(balance, isInstant ? TRANSFER_METHOD_TYPE.INSTANT : TRANSFER_METHOD_TYPE.ACH);
            if (balance <= fee) {
                throw Refusal.notAllowed(`Nothing is left of ${balance} cents after the fee.`);
            }
            withdrawBalance(records, balance, fee, isInstant, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD,
        isForOwnerOnly: true,
        parameters: {bankAccountID: optional(number), fundID: optional(number)},
        run: ({accountID, records, store}, {bankAccountID, fundID}) => {
            const id = bankAccountID || fundID || 0;
            // The wallet draws from it, and a company's account pays nobody's debts to friends.
            if (bankAccountID ? getOwnAccount(records, id).accountType !== PERSONAL_BANK_ACCOUNT : !getOwnCard(records, id)) {
                throw Refusal.notAllowed(`Bank account ${id} is no account of a person.`);
            }
            for (const [key, chosenID] of [
                [KORUNDKEYS.BANK_ACCOUNT_LIST, bankAccountID],
                [KORUNDKEYS.FUND_LIST, bankAccountID ? undefined : id],
            ] as const) {
                const methodIDs = Object.keys(store.getOwn<object>(accountID, key) ?? {});
                records.mergeOwn<Record<string, {isDefault?: boolean}>>(
                    key,
                    Object.fromEntries(methodIDs.map((methodID) => [methodID, {isDefault: Number(methodID) === chosenID}])),
                );
            }
            records.mergeOwn(USER_WALLET, {walletLinkedAccountID: id, walletLinkedAccountType: bankAccountID ? PERSONAL_BANK_ACCOUNT : DEBIT_CARD});
        },
    }),

    /** Keeps it as a file of the person's own, and says where. */
    command({
        name: READ_COMMANDS.GET_STATEMENT_PDF,
        isForOwnerOnly: true,
        parameters: {period: withExample(text, '202612')},
        run: ({accountID, files, records, store}, {period}) => {
            const statement = readWalletStatement(store, accountID, period);
            if (!statement) {
                throw new Refusal(`"${period}" is no month.`);
            }
            const content = writeStatement(statement, describePerson(store, accountID));
            const upload = {name: `${statement.title}.pdf`, type: 'application/pdf', content};
            const path = `/${files.save(upload, accountID, {reportID: store.findSelfChat(accountID) ?? ''})}`;
            records.mergeOwn(KORUNDKEYS.WALLET_STATEMENT, {[period]: path});
        },
    }),
];
