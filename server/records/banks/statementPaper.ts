import {CONST} from '@/CONST';
import {type Cell, writeSheet} from '../../files/paper/writeSheet';
import {formatDay} from '../../words';
import {formatMoney} from '../reports/moneyReports';
import type {WalletStatement} from './walletStatement';

/** The monthly statement as a PDF for its owner. */
export function writeStatement(statement: WalletStatement, owner: Cell): Uint8Array {
    const {end, locale, movements, sheet, start, title, words} = statement;
    const write = (cents: number) => formatMoney(cents, CONST.CURRENCY.USD, locale);
    return writeSheet({
        locale,
        title: words.title,
        sender: owner,
        facts: [{name: sheet.date, text: title}],
        columns: [
            {name: sheet.date, share: 5},
            {name: sheet.description, share: 16},
            {name: sheet.amount, share: 6, isAmount: true},
        ],
        rows: [
            [{text: ''}, {text: words.start}, {text: write(start)}],
            ...movements.map(({amount, day, text}) => [{text: formatDay(day, locale)}, {text}, {text: write(amount)}]),
        ],
        sums: [{name: words.end, amount: write(end), isMain: true}],
    });
}
