import {CONST} from '@/CONST';
import {roundQuotient} from '@/common/exactMath';
import {generateCustomUnitID, importPerDiemRates} from '@/libs/actions/Policy/rules';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {readAmounts, type Sheet} from '@/libs/model/SpreadsheetUtils';
import {getCurrencyDecimals, isValidCurrencyCode} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import type {CustomUnitRate} from '@/types';
import type {ImportKind} from './types';

const {AMOUNT, CURRENCY, DESTINATION, SUBRATE} = CONST.CSV_IMPORT_COLUMNS;
const OFFSET = CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;

const WITH_MARK = /^[-+\d., ]*[.,][\d., ]*$/;
const ONLY_GROUPS = /^\s*[-+]?[1-9]\d{0,2}([.,]\d{3})+\s*$/;

const readCurrencies = (sheet: Sheet) => sheet.getCells(CURRENCY).map((cell) => cell.trim().toUpperCase());

/** In a currency without decimals a mark can only part the thousands. */
function readSheetAmounts(sheet: Sheet): Array<string | undefined> {
    const currencies = readCurrencies(sheet);
    const isWhole = (row: number) => getCurrencyDecimals(currencies[row]) === 0;
    return readAmounts(sheet.getCells(AMOUNT).map((cell, row) => (isWhole(row) && ONLY_GROUPS.test(cell) ? cell.replace(/[.,]/g, '') : cell)));
}

/**
 * A destination for each text in the first list, with a sub-rate for each of its rows. All lists have a text for each row of the sheet.
 */
export function generatePerDiemUnits(
    destinations: readonly string[],
    subRates: readonly string[],
    currencies: readonly string[],
    amounts: readonly string[],
): CustomUnitRate[] {
    // Without the names that every object has: a destination may be called "constructor"
    const rates: Record<string, CustomUnitRate> = Object.create(null);
    for (const [row, name] of destinations.entries()) {
        const attributes: object = [];
        const rate: CustomUnitRate = rates[name] ?? {
            customUnitRateID: name,
            name,
            rate: 0,
            currency: currencies[row] ?? '',
            enabled: true,
            attributes,
            subRates: [],
        };
        rate.subRates?.push({
            id: generateCustomUnitID(),
            name: subRates[row] ?? '',
            rate: roundQuotient([Number(amounts[row]), OFFSET], [1], 'halfUp'),
        });
        rates[name] = rate;
    }
    return Object.values(rates);
}

export const PER_DIEM: ImportKind = {
    testID: 'ImportedPerDiemPage',
    title: 'spreadsheet.importPerDiemRates',
    articleLink: CONST.IMPORT_SPREADSHEET.PER_DIEM_ARTICLE_LINK,
    options: [
        {role: DESTINATION, text: 'spreadsheet.columns.destination', isRequired: true, mustBeFilled: true},
        {role: SUBRATE, text: 'common.subrate'},
        {role: AMOUNT, text: 'spreadsheet.columns.amount', isRequired: true},
        {role: CURRENCY, text: 'common.currency', isRequired: true, mustBeFilled: true},
    ],
    findFault: (sheet, translate) => {
        const wrongAmount = readSheetAmounts(sheet).findIndex((amount) => !Number.isSafeInteger(Math.round(Number(amount) * OFFSET)));
        if (wrongAmount >= 0) {
            const amount = sheet.getCells(AMOUNT)[wrongAmount] ?? '';
            const key = WITH_MARK.test(amount) ? 'spreadsheet.unclearAmount' : 'spreadsheet.noAmount';
            return {message: translate(key, {amount, row: sheet.getRowNumber(wrongAmount)}), columns: [AMOUNT]};
        }
        const currencies = readCurrencies(sheet);
        const wrongCurrency = currencies.findIndex((currency) => !isValidCurrencyCode(currency));
        if (wrongCurrency >= 0) {
            const currency = sheet.getCells(CURRENCY)[wrongCurrency] ?? '';
            return {message: translate('spreadsheet.noCurrency', {currency, row: sheet.getRowNumber(wrongCurrency)}), columns: [CURRENCY]};
        }
        // All amounts of a destination are in the currency of its first row
        const destinations = sheet.getCells(DESTINATION);
        const first = new Map([...destinations.keys()].reverse().map((row) => [destinations[row], currencies[row]]));
        const other = destinations.findIndex((destination, row) => first.get(destination) !== currencies[row]);
        if (other >= 0) {
            const [currency = '', destination = ''] = [currencies[other], destinations[other]];
            return {message: translate('spreadsheet.severalCurrencies', {currency, destination, row: sheet.getRowNumber(other)}), columns: [CURRENCY]};
        }
        return undefined;
    },
    send: (sheet, policy) => {
        const amounts = readSheetAmounts(sheet).map((amount) => amount ?? '');
        const rates = generatePerDiemUnits(sheet.getCells(DESTINATION), sheet.getCells(SUBRATE), readCurrencies(sheet), amounts);
        importPerDiemRates(policy.id, getPerDiemCustomUnit(policy)?.customUnitID ?? '', rates, sheet.rowCount);
        return undefined;
    },
    getListRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_PER_DIEM.getRoute(policyID),
    getStartRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_PER_DIEM_IMPORT.getRoute(policyID),
};
