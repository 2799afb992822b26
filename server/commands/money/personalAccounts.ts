import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate, setUpdate} from '@/korund/types';
import type {PlaidData} from '@/types';
import {bank} from '../../outside/bank';
import {bankLinking, findLinkedBank} from '../../outside/bankLinking';
import {meets} from '../../outside/system';
import {removeBankAccount} from '../../records/banks/accountRemoval';
import {findShare, listPossibleSharees} from '../../records/banks/accountShares';
import {addPersonalAccount, getOwnAccount} from '../../records/banks/bankAccounts';
import {requireOwnersWill, shareAccount} from '../../records/banks/sharedAccounts';
import {deliverInvoices} from '../../records/banks/transfers';
import {createID} from '../../records/builders';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {command} from '../command';
import {anyText, flag, id, login, number, optional, text, textList, withExample} from '../parameters';
import {Refusal} from '../Refusal';

const {COUNTRY, CURRENCY} = CONST;
const {PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

const routingNumber = withExample(text, '011401533');
const accountNumber = withExample(text, '1111222233331111');

const openLinking = () => ({korundData: [setUpdate(KORUNDKEYS.PLAID_LINK_TOKEN, `link-${createID()}`)]});

export const personalAccountCommands = [
    // Linking a bank

    command({
        name: READ_COMMANDS.OPEN_PLAID_BANK_LOGIN,
        parameters: {redirectURI: optional(anyText), androidPackage: optional(anyText), allowDebit: flag, bankAccountID: number},
        run: openLinking,
    }),

    /** The same for a company's cards. */
    command({
        name: READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN,
        parameters: {redirectURI: optional(anyText), androidPackage: optional(anyText), country: text, domain: optional(anyText), feed: optional(anyText)},
        run: openLinking,
    }),

    command({
        name: READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR,
        parameters: {publicToken: text, allowDebit: flag, bank: anyText, bankAccountID: number},
        run: (call, {publicToken}) => {
            const linked = findLinkedBank(publicToken);
            if (!linked || linked.accounts.length === 0 || meets(call, bankLinking, 'noAccounts')) {
                throw new Refusal('This sign-in has opened no account.');
            }
            const plaidAccessToken = `access-${createID()}`;
            const found: PlaidData = {
                bankName: linked.name,
                plaidAccessToken,
                bankAccounts: linked.accounts.map((account) => ({
                    ...account,
                    plaidAccessToken,
                    bankName: linked.name,
                    mask: account.accountNumber.slice(-4),
                })),
            };
            return {korundData: [mergeUpdate(KORUNDKEYS.PLAID_DATA, found)]};
        },
    }),

    // Accounts

    command({
        name: WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {
            addressName: anyText,
            routingNumber,
            accountNumber,
            isSavings: flag,
            bank: optional(anyText),
            plaidAccountID: text,
            plaidAccessToken: text,
        },
        run: (call, {bank: bankName, plaidAccountID: _id, plaidAccessToken: _token, ...account}) => {
            if (meets(call, bank, 'unknownAccount')) {
                throw new Refusal('The bank does not know this account.');
            }
            const {records, now} = call;
            addPersonalAccount(records, {...account, additionalData: {bankName, country: COUNTRY.US, currency: CURRENCY.USD}}, now);
            const {currentStep} = records.store.getOwn(records.accountID, KORUNDKEYS.USER_WALLET) ?? {};
            if (currentStep === CONST.WALLET.STEP.ADD_BANK_ACCOUNT) {
                records.mergeOwn(KORUNDKEYS.USER_WALLET, {currentStep: CONST.WALLET.STEP.ADDITIONAL_DETAILS});
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT,
        isForOwnerOnly: true,
        parameters: {bankAccountID: number},
        run: ({records, now}, {bankAccountID}) => removeBankAccount(records, bankAccountID, now),
    }),

    command({
        name: WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT,
        changesAccess: true,
        parameters: {bankAccountID: number, policyID: id},
        run: ({records, now}, {bankAccountID, policyID}) => {
            records.policyToManage(policyID);
            getOwnAccount(records, bankAccountID);
            requireOwnersWill(records, bankAccountID, policyID);
            changeWorkspace(records, policyID, {invoice: {bankAccount: {transferBankAccountID: bankAccountID}}}, now);
            // Invoices may have been paid already.
            deliverInvoices(records, policyID, now);
        },
    }),

    // Sharing

    command({
        name: READ_COMMANDS.OPEN_BANK_ACCOUNT_SHARE_PAGE,
        parameters: {},
        run: ({accountID, store}) => {
            const bankAccountIDs = Object.keys(store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}).map(Number);
            const adminIDs = new Set(bankAccountIDs.flatMap((bankAccountID) => listPossibleSharees(store, bankAccountID, accountID)));
            const admins = [...adminIDs].map((adminID) => {
                const {login: adminLogin, displayName, avatar} = store.getDetails(adminID);
                return {accountID: adminID, login: adminLogin, displayName, ...(typeof avatar === 'string' && {avatar})};
            });
            return {korundData: [mergeUpdate(KORUNDKEYS.SHARE_BANK_ACCOUNT, {admins})]};
        },
    }),

    command({
        name: WRITE_COMMANDS.SHARE_BANK_ACCOUNT,
        isForOwnerOnly: true,
        changesAccess: true,
        parameters: {bankAccountID: number, emailList: withExample(textList, 'maya@example.com')},
        run: ({accountID, accounts, records, store}, {bankAccountID, emailList}) => {
            const account = getOwnAccount(records, bankAccountID);
            if (findShare(store, bankAccountID, accountID)) {
                throw Refusal.notAllowed('Only its owner says who else may pay from an account.');
            }
            const logins = emailList.map((email) => login.read(email));
            const isOpen = account.accountData?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
            const colleagues = listPossibleSharees(store, bankAccountID, accountID);
            const receivers = logins.map((email) => accounts.findByLogin(email)?.accountID ?? 0);
            if (account.accountType === PERSONAL_BANK_ACCOUNT || !isOpen || receivers.some((receiver) => !colleagues.includes(receiver))) {
                throw Refusal.notAllowed('An open business account is shared with admins of your workspaces.');
            }
            shareAccount(records, bankAccountID, account, receivers);
        },
    }),

    /** What the workspace's pages show of its account goes with the workspace. */
    command({
        name: READ_COMMANDS.OPEN_WORKSPACE_VIEW,
        parameters: {policyID: id},
        run: ({records}, {policyID}) => {
            records.policy(policyID);
        },
    }),
];
