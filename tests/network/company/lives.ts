/*
 * Takes people through account changes that need several commands in a row: a new address, a
 * merger, a closure, a bank account for a workspace. Each command goes through company.send, and
 * the chains of && stop at the first one that doesn't succeed. Only after success are logins,
 * heirs or ownAccounts brought up to date, since later steps sign in and look people up by them.
 * LIVES picks who takes part and hands over to the functions above it.
 */
import {CONST} from '@/CONST';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {findSetUp} from '../../../server/records/banks/bankSetUps';
import {TestClient} from '../../../server/testing';
import {type Company, signInAll} from './people';

// What people do with their accounts, step by step as the app asks for it. A step that is refused ends it.

const {ADMIN} = CONST.POLICY.ROLE;
const NAMES = ['maya', 'tomas', 'priya', 'leo'] as const;
const CONTRACT = {isAuthorizedToUseBankAccount: true, certifyTrueInformation: true, acceptTermsAndConditions: true};

const loginOf = ({logins}: Company, name: string) => logins[name] ?? '';

/**
 * Reduces the answer to whether it succeeded, so that steps can be chained. Going through
 * company.send also puts each command into the story.
 */
async function send(company: Company, name: string, ...[command, parameters]: Parameters<Company['people'][string]['send']>): Promise<boolean> {
    return (await company.send(name, command, parameters)).jsonCode === CONST.JSON_CODE.SUCCESS;
}

/**
 * A code that can't be read becomes an empty string, so the next command is still sent and its
 * answer decides whether the chain goes on.
 */
const readCode = ({people}: Company, name: string, login: string) => people[name]?.readCode(login).catch(() => '') ?? '';

/** Whoever has lost their account comes back with a new one, which knows nobody. */
async function beginAnew(company: Company, name: string): Promise<void> {
    const email = `${name}.${company.createID().slice(-6)}@example.com`;
    const newcomer = new TestClient(company.server.url);
    newcomer.remember(await newcomer.send('SignUpUser', {email}));
    // Has to come before signInAll, which signs each person in under the address found here and
    // adds the new account to accountIDs.
    company.logins[name] = email;
    await signInAll(company);
}

export async function changeAddress(company: Company, name: string): Promise<void> {
    const former = loginOf(company, name);
    const login = `${name}.${company.createID().slice(-6)}@example.com`;
    // The order matters: the first code is read from the former address, the second from the new
    // one, which must have been added by then.
    const isDefault =
        (await send(company, name, 'ResendValidateCode')) &&
        (await send(company, name, 'AddNewContactMethod', {partnerUserID: login, validateCode: await readCode(company, name, former)})) &&
        (await send(company, name, 'ValidateSecondaryLogin', {partnerUserID: login, validateCode: await readCode(company, name, login)})) &&
        (await send(company, name, 'SetContactMethodAsDefault', {partnerUserID: login}));
    if (isDefault) {
        company.logins[name] = login;
        await (company.dice.roll(2) && send(company, name, 'DeleteContactMethod', {partnerUserID: former}));
    }
}

/** Both belong to one person from then on. */
export async function merge(company: Company, name: string, other: string): Promise<void> {
    const email = loginOf(company, other);
    // Both IDs are read before anything is sent, because beginAnew signs the other person in to a
    // different account.
    const [accountID, formerID] = [name, other].map((one) => company.people[one]?.accountID ?? 0) as [number, number];
    const isMerged =
        (await send(company, name, 'GetValidateCodeForAccountMerge', {email})) &&
        (await send(company, name, 'MergeWithValidateCode', {email, validateCode: await readCode(company, name, email)}));
    if (isMerged) {
        // Points from the account that has gone to the one that took it in: if Maya merges Leo's
        // account into hers, his former ID leads to hers.
        company.heirs.set(formerID, accountID);
        await beginAnew(company, other);
    }
}

export async function close(company: Company, name: string): Promise<void> {
    if (await send(company, name, 'CloseAccount')) {
        await beginAnew(company, name);
    }
}

/** A workspace gets an account of its own, from which it pays. */
export async function openAccount(company: Company, name: string, policyID: string): Promise<void> {
    const {store} = company.server.services;
    // Ownership is noted before the first command, so the entry in ownAccounts rests on who owned
    // the workspace at the outset.
    const wasOwner = store.getPolicy(policyID)?.ownerAccountID === company.people[name]?.accountID;
    const account = {bankAccountID: 0, policyID, routingNumber: '011401533', accountNumber: `11112222${company.createID().slice(-4)}`};
    if (!(await send(company, name, 'ConnectBankAccountManually', account))) {
        return;
    }
    // The connecting command was sent with ID 0; the ID that the remaining steps need is looked up
    // once it has succeeded.
    const bankAccountID = findSetUp(store, policyID)?.achData.bankAccountID ?? 0;
    const ofAccount = {bankAccountID, policyID};
    const isOpen =
        (await send(company, name, 'UpdatePersonalInformationForBankAccount', {...ofAccount, ssnLast4: '1234', confirm: true})) &&
        (await send(company, name, 'VerifyIdentityForBankAccount', {...ofAccount, onfidoData: '{"outcome":"clear"}'})) &&
        (await send(company, name, 'UpdateCompanyInformationForBankAccount', {...ofAccount, companyTaxID: '123456789', confirm: true})) &&
        (await send(company, name, 'UpdateBeneficialOwnersForBankAccount', {...ofAccount, ownsMoreThan25Percent: true, beneficialOwners: '[]'})) &&
        (await send(company, name, 'AcceptACHContractForBankAccount', {...ofAccount, ...CONTRACT})) &&
        (await send(company, name, 'ValidateBankAccountWithTransactions', {...ofAccount, validateCode: '.05,.17,.42'}));
    // An admin who isn't the owner can finish the set-up too, but then no entry is made.
    if (isOpen && wasOwner) {
        company.ownAccounts.set(bankAccountID, company.people[name]?.accountID ?? 0);
    }
}

const isAdmin = ({people, server}: Company, name: string, policyID: string) =>
    server.services.store.getPolicyRole(policyID, people[name]?.accountID ?? 0) === ADMIN;

export const LIVES: Record<string, (company: Company) => Promise<void>> = {
    'somebody has another address': (company) => changeAddress(company, company.dice.pick(NAMES) ?? 'leo'),
    async 'two accounts become one'(company) {
        const [name, other] = [company.dice.pick(NAMES), company.dice.pick(NAMES)];
        // The two picks are independent, so the same name can come up twice, and then nothing
        // happens.
        if (name && other && name !== other && company.dice.roll(2)) {
            await merge(company, name, other);
        }
    },
    async 'somebody closes their account'(company) {
        if (company.dice.roll(3) === 0) {
            await close(company, company.dice.pick(NAMES) ?? 'leo');
        }
    },
    async 'a workspace gets an account'(company) {
        const policyID = company.dice.pick(company.policyIDs) ?? FESTIVAL_ID;
        // Only admins of the chosen workspace come into question; if there are none, the step
        // passes without a command.
        const name = company.dice.pick(NAMES.filter((one) => isAdmin(company, one, policyID)));
        if (name) {
            await openAccount(company, name, policyID);
        }
    },
};
