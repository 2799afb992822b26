import type {RecordStore} from './RecordStore';
import {listWalletMovements, type WalletMovement} from './transfers';

const WORDS: Readonly<Record<WalletMovement['kind'], (name: string) => string>> = {
    fee: () => 'Fee',
    payment: (name) => name,
    return: () => 'Came back',
    transfer: () => 'Transfer to your account',
};

export type WalletStatement = {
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
    const all = listWalletMovements(store, accountID);
    const sum = (movements: readonly WalletMovement[]) => movements.reduce((total, {amount}) => total + amount, 0);
    const inMonth = all.filter(({day}) => day.startsWith(start));
    const before = sum(all.filter(({day}) => day < start));
    return {
        title: new Intl.DateTimeFormat('en', {month: 'long', year: 'numeric', timeZone: 'UTC'}).format(new Date(`${start}-15`)),
        start: before,
        end: before + sum(inMonth),
        movements: inMonth.map(({amount, day, kind, otherID}) => ({
            ...{amount, day: day.slice(0, 10)},
            text: WORDS[kind](store.getDetails(otherID).displayName || 'Somebody'),
        })),
    };
}
