/*
 * Sets up bank accounts abroad through a provider, for workspaces and for people who are to be
 * paid. The answers arrive as one JSON value; readAnswers makes sure it is a record, and
 * keepAnswers leaves out secret ones before a set-up is changed with them. Creating an account
 * makes or takes over the workspace's set-up, and the later commands find it by bankAccountID and
 * add to achData.corpay. Signers can be people other than the owner: they are asked by message,
 * answer from their own account, and end up in that same record. Finishing needs all consents and
 * signatures and leaves the set-up at VERIFYING, with the time of its review.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {isValidIBAN} from '@/common/isValidIBAN';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, mergeUpdate, setUpdate} from '@/korund/types';
import {hasAllSigned} from '@/libs/model/BankAccountUtils/facts/setupAbroad';
import type {ACHData} from '@/types';
import {buildOnboardingLists, corpay, findBankFields, isNumberedByIBAN} from '../../outside/corpay';
import {meets} from '../../outside/system';
import {addPersonalAccount, createBankAccountID, getOwnAccount, maskNumber} from '../../records/banks/bankAccounts';
import {addBankDays} from '../../records/banks/bankDays';
import {type BankSetUp, changeSetUp, findSetUp, getSetUpOf, requireUnfinished, showSetUp} from '../../records/banks/bankSetUps';
import {askDirector, noteDirectorAnswered, withdrawRequests} from '../../records/banks/signerRequests';
import {type Call, command} from '../command';
import {anyText, file, fileNames, flag, id, json, login, number, optional, text, withExample} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';
import {refuseAnswer} from './refuseAnswer';

// Accounts outside the United States go through a provider, who asks for more.

const {STATE} = CONST.BANK_ACCOUNT;
/**
 * Added to the time of finishing to give reviewedAt. Nothing in these commands turns VERIFYING
 * into OPEN.
 */
const REVIEW_BANK_DAYS = 1;

/**
 * The names are the keys under which the answers have to come, each with the value true. Finishing
 * a set-up and enabling global reimbursements both go through this list.
 */
const CONSENTS = ['agreeToTermsAndConditions', 'authorizedToBindClientToAgreement', 'consentToPrivacyNotice', 'provideTruthfulInformation'] as const;

/** Answers that come as one JSON text. Numbers of people and companies are looked at and not kept. */
const inputs = withExample(json, {accountNumber: 'DE89370400440532013000', accountHolderName: 'Word', bankCountry: 'DE', bankCurrency: 'EUR'});

/**
 * Matches anywhere in a name and in any case, so an answer with a prefix, such as
 * owner_1_ssnLast4, is caught as well. Names that do not match are kept, so a new secret answer
 * needs its name added. Without the g flag the pattern remembers no position between names; with
 * it, test() could skip some.
 */
const SECRET = /ssn|codiceFiscale|taxIDEINNumber/i;

/**
 * The JSON can have any shape, while the commands read answers by name, so anything but a record
 * is refused here.
 */
function readAnswers(sent: unknown): Record<string, unknown> {
    if (!isRecord(sent)) {
        throw new Refusal('The answers have to be a record.');
    }
    return sent;
}

/**
 * A missing answer, or one that is not text, comes out empty, which lets callers chain
 * alternatives with ||.
 */
const readText = (answers: Record<string, unknown>, name: string): string => {
    const value = answers[name];
    return typeof value === 'string' ? value.trim() : '';
};

const keepAnswers = (answers: Record<string, unknown>) => Object.fromEntries(Object.entries(answers).filter(([name]) => !SECRET.test(name)));

/** Once the provider has everything, it looks at what it was sent. */
const UNSENT = [STATE.SETUP, STATE.LOCKED];

/**
 * Does not look at the state. Finishing relies on this to recognise a set-up that has been sent
 * already.
 */
const getSetUpOfAdmin = ({records, store}: Call, bankAccountID: number): BankSetUp =>
    getSetUpOf(store, bankAccountID, ({achData}) => records.isAdminOf(achData.policyID));

/**
 * For commands that still change answers: the caller has to be an admin of the workspace, and the
 * state has to be one of UNSENT.
 */
function getOwnSetUp(call: Call, bankAccountID: number): BankSetUp {
    const setUp = getSetUpOfAdmin(call, bankAccountID);
    requireUnfinished(setUp, UNSENT);
    return setUp;
}

/**
 * Filters the answers itself, so a command can hand over what it was sent as it is.
 */
function saveAnswers(call: Call, setUp: BankSetUp, answers: Record<string, unknown>, change: MergeInput<ACHData> = {}) {
    return changeSetUp(call.records, setUp, {...change, corpay: keepAnswers(answers)}, call.now);
}

/**
 * Sends a message to the address in any case, and also puts a request into the records of whoever
 * has an account under it.
 */
function askToSign({account, accounts, accountID, mailbox, now, recordsOf, store}: Call, setUp: BankSetUp, email: string): void {
    // The empty defaults keep the word "undefined" out of the link.
    const {bankAccountID, country = '', currency = '', policyID} = setUp.achData;
    const director = accounts.findByLogin(email);
    if (director) {
        const memberName = store.getDetails(accountID).displayName || account.login;
        // The request is written through the records of DOVETTA and not the caller's.
        // withdrawRequests is given the same records, so the two have to stay in step.
        askDirector(recordsOf(CONST.ACCOUNT_ID.DOVETTA), director.accountID, setUp, memberName, now);
    }
    const query = new URLSearchParams({policyID, bankAccountID: String(bankAccountID), currency, country});
    mailbox.send({
        recipient: email,
        subject: 'A company needs your signature',
        body: `${account.login} connects a bank account and needs you to sign for the company.`,
        link: `/bank-account-signer-info?${query}`,
    });
}

const fieldParameters = {countryISO: withExample(text, 'DE'), currency: optional(anyText), isWithdrawal: flag, isBusinessBankAccount: flag};

export const foreignAccountCommands = [
    /** For a country to which nobody can be paid there are no fields. */
    command({
        name: READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS,
        parameters: fieldParameters,
        run: (_call, {countryISO, currency, isBusinessBankAccount}) => ({
            korundData: [
                setUpdate(KORUNDKEYS.CORPAY_FIELDS, {
                    bankCountry: countryISO,
                    bankCurrency: currency,
                    classification: isBusinessBankAccount ? 'Business' : 'Individual',
                    destinationCountry: countryISO,
                    preferredMethod: 'E',
                    formFields: findBankFields(countryISO) ?? [],
                }),
            ],
        }),
    }),

    command({
        name: READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS,
        parameters: {countryISO: optional(anyText)},
        run: ({accountID, store}) => ({
            korundData: [mergeUpdate(KORUNDKEYS.CORPAY_ONBOARDING_FIELDS, {picklists: buildOnboardingLists(store, accountID)})],
        }),
    }),

    /** A workspace's own account, or without a workspace one to which a person is paid. */
    command({
        name: WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {inputs, isSavings: flag, isWithdrawal: flag, policyID: optional(id)},
        run: (call, {inputs: sent, policyID}) => {
            const {accountID, now, records, store} = call;
            const answers = readAnswers(sent);
            // The order of the names has to match that of the variables. The cast is needed
            // because map gives a list of no fixed length.
            const [accountNumber, addressName, bankName] = ['accountNumber', 'accountHolderName', 'bankName'].map((name) => readText(answers, name)) as [
                string,
                string,
                string,
            ];
            const country = readText(answers, 'bankCountry') || readText(answers, 'country');
            const policy = policyID ? records.policyToManage(policyID) : undefined;
            const begun = policyID ? findSetUp(store, policyID) : undefined;
            // The workspace's currency goes before anything that was sent: for a workspace in GBP,
            // a bankCurrency of EUR still gives GBP. EUR is the last resort.
            const currency = policy?.outputCurrency || readText(answers, 'bankCurrency') || readText(answers, 'currency') || CONST.CURRENCY.EUR;
            // A number that comes back as it was shown is the one that is known already, unless it belongs to an account elsewhere.
            const isSameCurrency = begun?.achData.currency === currency;
            // Country, currency and number all have to agree. With nothing begun the comparisons
            // meet undefined, and the number counts as new.
            const isKnown = isSameCurrency && begun?.achData.country === country && accountNumber === begun?.achData.accountNumber;
            // Where accounts have an IBAN, it has to be valid. Elsewhere a number is wrong if
            // masking leaves it unchanged, since it is then taken for one that was masked before.
            const isWrong = isNumberedByIBAN(country) ? !isValidIBAN(accountNumber) : accountNumber === maskNumber(accountNumber);
            const isMistyped = !isKnown && isWrong;
            // Fewer than four characters are refused even for a known number. An empty number for
            // a country with IBANs is mistyped as well, so it gets the error about the IBAN.
            if (accountNumber.length < 4 || isMistyped || meets(call, corpay, 'refusedAccount')) {
                const error = isMistyped && isNumberedByIBAN(country) ? 'bankAccount.error.iban' : 'bankAccount.error.accountNumber';
                // A workspace's form gets the error at its field. Without a workspace there is a
                // plain refusal.
                throw policyID ? refuseAnswer('accountNumber', error) : new Refusal('The provider does not take this account.');
            }
            if (!policyID || !policy) {
                // A person's account is added at once, with no set-up and no further steps, and
                // the command returns nothing.
                addPersonalAccount(records, {accountNumber, addressName, additionalData: {bankName, country, currency, fieldsType: 'international'}}, now);
                return;
            }
            if (policy.achAccount?.state === STATE.OPEN) {
                throw Refusal.notAllowed('The workspace has an account already.');
            }
            const bankAccountID = begun?.achData.bankAccountID ?? createBankAccountID();
            // No tries, because an account abroad is not proved with test deposits. If the
            // workspace connects one in dollars later, that command sees the other currency and
            // gives new tries.
            const setUp = begun ?? {ownerID: accountID, triesLeft: 0, achData: {policyID, bankAccountID}};
            // Deposits that are on their way to an account in US dollars prove nothing of this one.
            requireUnfinished(setUp, isSameCurrency ? UNSENT : [...UNSENT, STATE.PENDING]);
            const known = {accountNumber: maskNumber(accountNumber), addressName, bankName, country, currency};
            // The full number is taken out here, so what is stored comes from the masked one in
            // known.
            const {accountNumber: _number, ...others} = keepAnswers(answers);
            const begin = {policyID, bankAccountID, created: true, state: STATE.SETUP, currentStep: null};
            // Later spreads win. An answer that happens to be called state or policyID is
            // overwritten, and the trimmed values replace those that were sent. The null for
            // currentStep clears a step left over from a set-up in dollars.
            return changeSetUp(records, setUp, {...others, ...known, ...begin}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number, inputs},
        run: (call, {bankAccountID, inputs: sent}) => {
            const setUp = getOwnSetUp(call, bankAccountID);
            if (meets(call, corpay, 'refusedCompany')) {
                // The error goes to an answer that SECRET keeps out of the set-up.
                throw refuseAnswer('taxIDEINNumber', 'bankAccount.error.taxID');
            }
            return saveAnswers(call, setUp, readAnswers(sent));
        },
    }),

    command({
        name: WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number, inputs, papers: fileNames},
        run: (call, {bankAccountID, inputs: sent, papers}) => {
            const setUp = getOwnSetUp(call, bankAccountID);
            const answers = readAnswers(sent);
            // Finds the prefix of each owner: owner_1_fullName gives owner_1_. The last underscore
            // stays, so that papers named owner_12_ do not count for owner_1_.
            const owners = Object.keys(answers).flatMap((name) => (name.endsWith('_fullName') ? [name.replace(/fullName$/, '')] : []));
            // One file name that starts with the prefix is enough for an owner. For accounts in
            // pounds no papers are asked for.
            if (setUp.achData.currency !== CONST.CURRENCY.GBP && owners.some((owner) => !papers.some((name) => name.startsWith(owner)))) {
                throw new Refusal('The provider wants papers of each owner.');
            }
            // The first birthday found carries the error. Without one the provider is not asked,
            // so an answer that there are no owners goes through.
            const birthday = Object.keys(answers).find((name) => name.endsWith('_dob'));
            if (birthday && meets(call, corpay, 'refusedOwner')) {
                throw refuseAnswer(birthday, 'bankAccount.error.dob');
            }
            // Also when nobody is: without an answer the question would be asked again.
            return saveAnswers(call, setUp, {anyIndividualOwn25PercentOrMore: !!answers.anyIndividualOwn25PercentOrMore});
        },
    }),

    /** From an admin, or from whoever was asked to sign. */
    command({
        name: WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number, inputs, papers: fileNames},
        run: (call, {bankAccountID, inputs: sent, papers}) => {
            const {account, accountID, accounts, now, records, store} = call;
            // They may have been asked by another of their addresses.
            const isMe = (email: unknown) => typeof email === 'string' && accounts.findByLogin(email)?.accountID === accountID;
            // Signing up takes no proof that an address is one's own.
            const isInvited = ({achData: {corpay}}: BankSetUp) => !!account.isValidated && (isMe(corpay?.signerEmail) || isMe(corpay?.secondSignerEmail));
            const isAdmin = ({achData}: BankSetUp) => records.isAdminOf(achData.policyID);
            // Only admins are shown how far it is. For others it is over.
            const isOpenToMe = (known: BankSetUp) => isInvited(known) && UNSENT.some((state) => state === known.achData.state);
            // An admin gets past this line in any state and is stopped by requireUnfinished below.
            // For an invited director the state is part of whether the set-up is found at all.
            const setUp = getSetUpOf(store, bankAccountID, (known) => isAdmin(known) || isOpenToMe(known));
            requireUnfinished(setUp, UNSENT);
            // Papers are needed here in every currency, unlike those of the owners.
            if (papers.length === 0 || meets(call, corpay, 'refusedSigner')) {
                throw new Refusal('The provider does not take the papers of this person.');
            }
            const answers = readAnswers(sent);
            const {secondSignerEmail, signerEmail, signerFullName: first} = setUp.achData.corpay ?? {};
            // For an account in Australian dollars two directors sign. The second one never takes the place of the first.
            const isBesideFirst = setUp.achData.currency === CONST.CURRENCY.AUD && !!first && !isMe(signerEmail);
            // Whoever was invited as second signer is second, even if the first has not signed
            // yet. Otherwise it takes Australian dollars, a first signature and a caller who did
            // not give it. In other currencies somebody new takes the first place.
            const isSecond = isMe(secondSignerEmail) || isBesideFirst;
            const signerFullName = readText(answers, 'signerFullName') || readText(answers, 'fullName') || account.login;
            // Goes through the caller's own records, while the set-up below is changed through
            // those of its owner.
            noteDirectorAnswered(records, bankAccountID);
            // Holds the two keys of one signer and says nothing of the other. The login replaces
            // the address that was invited, which may be another one of the same person.
            const signature = isSecond
                ? {secondSignerEmail: account.login, secondSignerFullName: signerFullName}
                : {signerEmail: account.login, signerFullName};
            // An invited director has no set-up of their own to look at.
            changeSetUp(records.as(setUp.ownerID), setUp, {corpay: signature}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number, inputs: withExample(json, {signerEmail: 'maya@example.com'})},
        run: (call, {bankAccountID, inputs: sent}) => {
            const setUp = getOwnSetUp(call, bankAccountID);
            const answers = readAnswers(sent);
            // Gives pairs of a field name and an address. An empty field drops out, so one signer
            // can be asked without the other.
            const emails = (['signerEmail', 'secondSignerEmail'] as const).flatMap((name) => {
                const email = readText(answers, name);
                return email ? [[name, login.read(email)] as const] : [];
            });
            if (emails.length === 0) {
                throw new Refusal('Nobody was named who could sign.');
            }
            // Somebody may have signed while the page that asks for them was on its way. They stay, unless it has shown their signature.
            const {corpay = {}} = setUp.achData;
            // Addresses whose signature the page has shown, so the caller replaces them knowingly.
            const shown = Array.isArray(answers.replacedSigners) ? answers.replacedSigners : [];
            // Tells whose place is protected: somebody else has signed there, and the page did not
            // show it. The name of the signer is found by turning signerEmail into signerFullName.
            const hasSigned = (name: string) => {
                const signer = corpay[name];
                const isOneself = typeof signer === 'string' && call.accounts.findByLogin(signer)?.accountID === call.accountID;
                return !!corpay[name.replace('Email', 'FullName')] && !isOneself && !shown.includes(signer);
            };
            // A protected place is passed over without an error, and the other one is still asked.
            const asked = emails.filter(([name]) => !hasSigned(name));
            // Whoever is asked in somebody's place has yet to sign.
            const replaced = asked.filter(([name, email]) => email !== corpay[name]);
            // A new address clears the name beside it, or the old signature would count for the
            // new person: {signerEmail: new address, signerFullName: null}. An address that stays
            // the same changes nothing.
            const change = Object.fromEntries(
                replaced.flatMap(([name, email]) => [
                    [name, email],
                    [name.replace('Email', 'FullName'), null],
                ]),
            );
            const answer = changeSetUp(call.records, setUp, {corpay: change}, call.now);
            // Has to come before the asking below. If the two signers swap places, both old
            // requests are withdrawn and then made anew; the other way round the new ones could be
            // lost.
            withdrawRequests(
                call.recordsOf(CONST.ACCOUNT_ID.DOVETTA),
                setUp.achData,
                replaced.map(([name]) => corpay[name]),
            );
            for (const [name, email] of asked) {
                // Nobody who has signed under this same address is asked twice. If the name is
                // still missing, sending the form again asks them again.
                const isSigned = email === corpay[name] && !!corpay[name.replace('Email', 'FullName')];
                if (!isSigned) {
                    askToSign(call, setUp, email);
                }
            }
            return answer;
        },
    }),

    command({
        name: WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number},
        run: (call, {bankAccountID}) => {
            const setUp = getOwnSetUp(call, bankAccountID);
            const {secondSignerEmail, secondSignerFullName, signerEmail, signerFullName} = setUp.achData.corpay ?? {};
            // Gives false for a place that is signed and undefined for one where nobody was asked.
            // The filter drops both and leaves the addresses that are still waited for.
            const waited = [!signerFullName && signerEmail, !secondSignerFullName && secondSignerEmail].filter((email) => typeof email === 'string');
            if (waited.length === 0) {
                throw Refusal.notAllowed('Nobody has yet to sign.');
            }
            for (const email of waited) {
                askToSign(call, setUp, email);
            }
        },
    }),

    /** The account opens when the provider has looked at everything. */
    command({
        name: WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {bankAccountID: number, inputs, achAuthorizationForm: optional(file)},
        run: (call, {bankAccountID, inputs: sent}) => {
            // Does not use getOwnSetUp, which would refuse the second of two admins instead of
            // showing them the result.
            const setUp = getSetUpOfAdmin(call, bankAccountID);
            const {state} = setUp.achData;
            if (state === STATE.VERIFYING || state === STATE.OPEN) {
                // Two admins have finished it at the same moment.
                return showSetUp(call.records, setUp.achData);
            }
            const answers = readAnswers(sent);
            // Just the value true counts. A missing consent or the text "true" is refused.
            if (CONSENTS.some((name) => answers[name] !== true)) {
                throw Refusal.notAllowed('The provider wants all four consents.');
            }
            const {currency, policyID} = setUp.achData;
            // The workspace may have changed its currency since the account was created, and then
            // the account no longer fits it.
            if (!hasAllSigned(setUp.achData, currency) || currency !== call.store.getPolicy(policyID)?.outputCurrency) {
                throw new Refusal('Somebody has yet to sign, or the account is in another currency.', {jsonCode: REFUSAL_CODE.NOT_ALLOWED});
            }
            const consents = Object.fromEntries(CONSENTS.map((name) => [name, true]));
            const reviewedAt = addBankDays(call.clock.now(), REVIEW_BANK_DAYS);
            // Of the answers sent now, just the consents are saved. VERIFYING is not among UNSENT,
            // so from here on the commands that change answers refuse.
            return changeSetUp(call.records, setUp, {state: STATE.VERIFYING, corpay: consents}, call.now, {reviewedAt});
        },
    }),

    command({
        name: WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {bankAccountID: number, inputs, achAuthorizationForm: optional(file)},
        run: ({records}, {bankAccountID, inputs: sent}) => {
            // Works on an account from the caller's own list and not on a set-up, so it is the
            // account's own state and currency that are tested.
            const account = getOwnAccount(records, bankAccountID);
            const answers = readAnswers(sent);
            const isOpen = account.accountData?.state === STATE.OPEN && account.bankCurrency === CONST.CURRENCY.USD;
            if (!isOpen || CONSENTS.some((name) => answers[name] !== true)) {
                throw Refusal.notAllowed('It takes an open account in US dollars and all four consents.');
            }
            // Names a single flag deep inside the account, so that merging it leaves the account's
            // other data alone.
            const change = {accountData: {additionalData: {corpay: {isGlobalReimbursementEnabled: true}}}};
            records.mergeOwn(KORUNDKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: change});
        },
    }),
];
