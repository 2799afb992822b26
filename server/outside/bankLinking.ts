import type {PlaidBankAccount} from '@/types';
import {buildPage} from '../dev/page';
import {MESSAGE_SCRIPT} from './identityCheck';
import type {OutsideSystem} from './system';

type LinkedAccount = Required<Pick<PlaidBankAccount, 'accountNumber' | 'addressName' | 'isSavings' | 'plaidAccountID' | 'routingNumber'>>;

/** Made-up customers of made-up banks. */
const BANKS: Readonly<Record<string, {name: string; accounts: LinkedAccount[]}>> = {
    harbour: {
        name: 'Harbour Bank',
        accounts: [
            {
                plaidAccountID: 'harbourChecking',
                addressName: 'Everyday checking',
                accountNumber: '1111222233331111',
                routingNumber: '011401533',
                isSavings: false,
            },
            {plaidAccountID: 'harbourSavings', addressName: 'Rainy days', accountNumber: '1111222233332222', routingNumber: '011401533', isSavings: true},
        ],
    },
    meadow: {
        name: 'Meadow Credit Union',
        accounts: [{plaidAccountID: 'meadowChecking', addressName: 'Checking', accountNumber: '9900009606', routingNumber: '021000021', isSavings: false}],
    },
    summit: {
        name: 'Summit Savings',
        accounts: [{plaidAccountID: 'summitBusiness', addressName: 'Business', accountNumber: '7300128845', routingNumber: '122105155', isSavings: false}],
    },
};

const TOKEN_START = 'public-';

/** The accounts that a sign-in has opened. Nothing for a token that none has given. */
export function findLinkedBank(publicToken: string) {
    const [bankID = '', ...accountIDs] = publicToken.startsWith(TOKEN_START) ? publicToken.slice(TOKEN_START.length).split('-') : [];
    const bank = Object.hasOwn(BANKS, bankID) ? BANKS[bankID] : undefined;
    return bank && {name: bank.name, accounts: bank.accounts.filter(({plaidAccountID}) => accountIDs.includes(plaidAccountID))};
}

const STYLE = `fieldset { border: 1px solid var(--line); border-radius: 16px; background: var(--card); margin: 16px 0; padding: 8px 16px 16px; }
legend { font-weight: 700; padding: 0 4px; } label { display: block; padding: 6px 0; } [type=checkbox] { accent-color: var(--accent); }
[name=user] { display: block; box-sizing: border-box; width: 100%; font: inherit; color: inherit; background: var(--ground); border: 1px solid var(--line); border-radius: 8px; padding: 10px 12px; }
button { padding: 14px 20px; border: 1px solid var(--line); border-radius: 24px; background: var(--button); width: 100%; margin-top: 8px; }
button[type=submit] { background: var(--main); color: var(--on-main); font-weight: 700; }`;

const buildBank = ([bankID, {name, accounts}]: [
    string,
    (typeof BANKS)[string],
]) => `<form data-bank="${bankID}" data-name="${name}"><fieldset><legend>${name}</legend>
    <label>Name <input name="user" value="demo" readonly></label>
    ${accounts.map(({plaidAccountID, addressName, accountNumber}) => `<label><input type="checkbox" name="account" value="${plaidAccountID}" data-name="${addressName}" data-mask="${accountNumber.slice(-4)}" checked> ${addressName}</label>`).join('')}
    <button type="submit">Sign in</button></fieldset></form>`;

/**
 * Lets people sign in at their bank and tick accounts. The page hands over `{type: 'event', name, metadata}`, and at the end
 * `{type: 'success', publicToken, metadata: {institution, accounts}}` or `{type: 'exit'}`.
 */
export const bankLinking: OutsideSystem<'noAccounts'> = {
    name: 'bankLinking',
    troubles: ['noAccounts'],
    pages: [
        {
            path: '/dev/bankLinking',
            open: () => ({
                html: buildPage(
                    'Your bank',
                    `<h1>Sign in at your bank</h1><p class="soft">A stand-in of the local server. The name is filled in already.</p>
                    ${Object.entries(BANKS).map(buildBank).join('')}
                    <button data-error="INVALID_CREDENTIALS">Wrong password</button><button data-error="INSTITUTION_DOWN">My bank is not available</button><button data-exit>Leave</button>
                    <script>${MESSAGE_SCRIPT}
                    for (const form of document.forms) form.onsubmit = (event) => {
                        event.preventDefault();
                        tell({type: 'event', name: 'SUBMIT_CREDENTIALS', metadata: {}});
                        const ticked = [...form.querySelectorAll('[name=account]:checked')];
                        const accounts = ticked.map(({value}) => value);
                        tell({type: 'success', publicToken: ['${TOKEN_START}' + form.dataset.bank, ...accounts].join('-'), metadata: {
                            institution: {name: form.dataset.name, institution_id: form.dataset.bank},
                            accounts: ticked.map(({value, dataset}) => ({id: value, name: dataset.name, mask: dataset.mask})),
                        }});
                    };
                    for (const button of document.querySelectorAll('[data-error]')) button.onclick = () =>
                        tell({type: 'event', name: 'ERROR', metadata: {error_code: button.dataset.error, error_message: button.textContent, request_id: 'demo'}});
                    document.querySelector('[data-exit]').onclick = () => tell({type: 'exit'});
                    </script>`,
                    STYLE,
                ),
            }),
        },
    ],
};
