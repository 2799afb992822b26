import {CONST} from '@/CONST';
import {roundQuotient} from '@/common/exactMath';
import {generateCustomUnitID, importPerDiemRates} from '@/libs/actions/Policy/rules';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {readAmounts} from '@/libs/model/SpreadsheetUtils';
import {ROUTES} from '@/ROUTES';
import type {CustomUnitRate} from '@/types';
import type {ImportKind} from './types';

const {AMOUNT, CURRENCY, DESTINATION, SUBRATE} = CONST.CSV_IMPORT_COLUMNS;
const OFFSET = CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;

const WITH_MARK = /^[-+\d., ]*[.,][\d., ]*$/;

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
        const amounts = sheet.getCells(AMOUNT);
        const wrongAmount = readAmounts(amounts).indexOf(undefined);
        if (wrongAmount >= 0) {
            const amount = amounts[wrongAmount] ?? '';
            const key = WITH_MARK.test(amount) ? 'spreadsheet.unclearAmount' : 'spreadsheet.noAmount';
            return {message: translate(key, {amount, row: sheet.firstRowNumber + wrongAmount}), columns: [AMOUNT]};
        }
        const currencies = sheet.getCells(CURRENCY);
        const wrongCurrency = currencies.findIndex((currency) => !/^[A-Z]{3}$/.test(currency));
        if (wrongCurrency >= 0) {
            const currency = currencies[wrongCurrency] ?? '';
            return {message: translate('spreadsheet.noCurrency', {currency, row: sheet.firstRowNumber + wrongCurrency}), columns: [CURRENCY]};
        }
        // All amounts of a destination are in the currency of its first row
        const destinations = sheet.getCells(DESTINATION);
        const first = new Map([...destinations.keys()].reverse().map((row) => [destinations[row], currencies[row]]));
        const other = destinations.findIndex((destination, row) => first.get(destination) !== currencies[row]);
        if (other >= 0) {
            const [currency = '', destination = ''] = [currencies[other], destinations[other]];
            return {message: translate('spreadsheet.severalCurrencies', {currency, destination, row: sheet.firstRowNumber + other}), columns: [CURRENCY]};
        }
        return undefined;
    },
    send: (sheet, policy) => {
        const [destinations = [], subRates = [], currencies = [], amounts = []] = [DESTINATION, SUBRATE, CURRENCY, AMOUNT].map(sheet.getCells);
        const rates = generatePerDiemUnits(
            destinations,
            subRates,
            currencies,
            readAmounts(amounts).map((amount) => amount ?? ''),
        );
        importPerDiemRates(policy.id, getPerDiemCustomUnit(policy)?.customUnitID ?? '', rates, sheet.rowCount);
        return undefined;
    },
    getListRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_PER_DIEM.getRoute(policyID),
    getStartRoute: ({params: {policyID}}) => ROUTES.WORKSPACE_PER_DIEM_IMPORT.getRoute(policyID),
};
