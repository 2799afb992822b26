import {CONST} from '@/CONST';
import type {Locale} from '@/types';
import {getLocale, getWords, type Words} from '../../words';
import {tellAsDovetta} from '../chats/assistant';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {listWalletMovements, listWalletUsers, type WalletMovement} from './transfers';

const describe = (words: Words['statement'], name: string): Readonly<Record<WalletMovement['kind'], string>> => ({
    fee: words.fee,
    payment: name || words.somebody,
    return: words.cameBack,
    transfer: words.toOwnAccount,
});

export type WalletStatement = {
    /** The language of whose wallet it is, and the words for it. */
    locale: Locale;
    words: Words['statement'];
    sheet: Words['sheet'];
    /** Such as "December 2026". */
    title: string;
    start: number;
    end: number;
    movements: {day: string; text: string; amount: number}[];
};

/** What happened in a wallet in one month, such as "202612". The amounts lead from the balance at its start to that at its end. */
export function readWalletStatement(store: RecordStore, accountID: number, period: string): WalletStatement | undefined {
    const [, year, month] = /^(\d{4})-?(0[1-9]|1[0-2])$/.exec(period) ?? [];
    if (!year) {
        return undefined;
    }
    const start = `${year}-${month}`;
    const locale = getLocale(store, accountID);
    const {sheet, statement: words} = getWords(store, accountID);
    const all = listWalletMovements(store, accountID);
    const sum = (movements: readonly WalletMovement[]) => movements.reduce((total, {amount}) => total + amount, 0);
    const inMonth = all.filter(({day}) => day.startsWith(start));
    const before = sum(all.filter(({day}) => day < start));
    return {
        locale,
        words,
        sheet,
        title: new Intl.DateTimeFormat(locale, {month: 'long', year: 'numeric', timeZone: 'UTC'}).format(new Date(`${start}-15`)),
        start: before,
        end: before + sum(inMonth),
        movements: inMonth.map(({amount, day, kind, otherID}) => ({
            amount,
            day: day.slice(0, 10),
            text: describe(words, store.getDetails(otherID).displayName ?? '')[kind],
        })),
    };
}

/** Dovetta tells everybody whose wallet has moved where the statement of that month is. @param period such as "2026-12" */
export function announceStatements(assistant: Records, period: string, now: string): void {
    for (const accountID of listWalletUsers(assistant.store)) {
        const statement = readWalletStatement(assistant.store, accountID, period);
        if (statement?.movements.length) {
            const address = `${CONST.NEW_LEDGERRA_URL}/statements/${period.replace('-', '')}`;
            tellAsDovetta(assistant, accountID, getWords(assistant.store, accountID).statementReady(address, statement.title), now);
        }
    }
}
