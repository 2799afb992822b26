/*
 * Shows the monthly statement of a wallet and has it announced when a month is over. After a
 * start, a daily job is set up that acts only on the first of a month. The page works out who is
 * visiting from a token, reads the statement for the period in the address and renders it as a
 * table. Its buttons do nothing on the server: their script passes a message on to the app around
 * the page.
 */
import {CONST} from '@/CONST';
import {buildPage} from '../dev/page';
import {announceStatements, readWalletStatement, type WalletStatement} from '../records/banks/walletStatement';
import {escapeHTML} from '../records/builders';
import {doEachDay} from '../records/eachDay';
import {formatMoney} from '../records/reports/moneyReports';
import type {Services} from '../Services';
import {formatDay} from '../words';
import {MESSAGE_SCRIPT} from './identityCheck';
import type {OutsideSystem} from './system';

const {DOVETTA, STATEMENT} = CONST.WALLET.WEB_MESSAGE_TYPE;
const {PAY_SOMEONE, SPLIT_EXPENSE, SUBMIT_EXPENSE} = CONST.WALLET.STATEMENT_ACTIONS;

const STYLE = `table { width: 100%; border-collapse: collapse; margin: 24px 0; } td { padding: 12px 0; border-bottom: 1px solid var(--line); }
td:last-child { text-align: right; font-variant-numeric: tabular-nums; } tr.sum td { font-weight: 700; }
button { padding: 10px 18px; border: 1px solid var(--line); border-radius: 20px; background: var(--button); margin: 0 8px 8px 0; }`;

function buildStatement({locale, words, title, start, end, movements}: WalletStatement): string {
    // The rows for start and end have no day, and the check before formatDay keeps an empty one
    // from being formatted. Amounts are shown in US dollars, in the manner of the reader's locale.
    const row = (text: string, amount: number, day = '', isSum = false) =>
        `<tr${isSum ? ' class="sum"' : ''}><td><span class="soft">${day && formatDay(day, locale)}</span> ${escapeHTML(text)}</td><td>${formatMoney(amount, CONST.CURRENCY.USD, locale)}</td></tr>`;
    // A button's data attributes are the message it sends, so here a type and the action as its
    // url. The button for Dovetta below has only a type.
    const links = [
        [SUBMIT_EXPENSE, words.submitExpense],
        [PAY_SOMEONE, words.paySomeone],
        [SPLIT_EXPENSE, words.splitExpense],
    ].map(([url, text]) => `<button data-type="${STATEMENT}" data-url="${url}">${text}</button>`);
    // The script comes after the buttons, since it looks for them as soon as it runs.
    // MESSAGE_SCRIPT stands first in it because the click handlers call tell.
    return `<h1>${title}</h1><table>${row(words.start, start, '', true)}
        ${movements.map(({day, text, amount}) => row(text, amount, day)).join('')}${row(words.end, end, '', true)}</table>
        ${links.join('')}<button data-type="${DOVETTA}">${words.askDovetta}</button>
        <script>${MESSAGE_SCRIPT}
        for (const button of document.querySelectorAll('button')) button.onclick = () => tell({...button.dataset});</script>`;
}

/** On the first of a month, for the one before. */
function announceEachMonth(services: Services): void {
    doEachDay(services, 'statements', (endedDay, begunDay) => {
        if (begunDay.endsWith('-01')) {
            // When '2027-03-01' begins after '2027-02-28', the first seven characters of the ended
            // day name the month to announce, '2027-02'.
            services.later(0, (recordsOf, now) => announceStatements(recordsOf(CONST.ACCOUNT_ID.DOVETTA), endedDay.slice(0, 7), now));
        }
    });
}

/** The page of the wallet's monthly statement. A phone sends its token along. A browser opens it with a token that is good for one visit. */
export const statementPage: OutsideSystem = {
    name: 'statementPage',
    resume: announceEachMonth,
    pages: [
        {
            path: '/wallet/statement',
            open: ({cookies, services: {sessions, store}, url}) => {
                const once = url.searchParams.get('shortLivedAuthToken');
                // A token in the address takes precedence, and the cookie is then not looked at,
                // even if that token is no longer good. A missing cookie is looked up as an empty
                // text.
                const token = once ? sessions.takeHandOverToken(once) : sessions.findSession(cookies.get('authToken') ?? '');
                // As the document, it is for the owner alone.
                const isOwner = token !== undefined && token.actorID === token.accountID;
                // Somebody who acts for another account has an actorID that differs from the
                // accountID and gets no statement.
                const statement = isOwner ? readWalletStatement(store, token.accountID, url.searchParams.get('period') ?? '') : undefined;
                // Without a statement the reply is undefined, which means that there is no such
                // page.
                return statement && {html: buildPage(statement.title, buildStatement(statement), STYLE, statement.locale)};
            },
        },
    ],
};
