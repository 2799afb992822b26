import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getPerDiemAmount} from '@/libs/model/TransactionUtils/facts/perDiem';
import {getLocale} from '../../words';
import {type Call, command} from '../command';
import {day, html, id, listOf, number, optional, record} from '../parameters';
import {Refusal} from '../Refusal';
import {enteredFields, expenseIDs} from './expenseFields';
import {answerWith, findPlace, placeExpense} from './newExpenses';

const LARGEST_QUANTITY = 100_000;

const {attendees, billable, category, created, reimbursable, tag} = enteredFields;

/** In the language of the claimant, as their device has written it. */
function describeDays({accountID, store}: Call, start: string, end: string): string {
    const format = new Intl.DateTimeFormat(getLocale(store, accountID), {year: 'numeric', month: 'short', day: 'numeric', timeZone: 'UTC'});
    const days = [start, end].map((time) => format.format(new Date(time.slice(0, 10))));
    return [...new Set(days)].join(' - ');
}

export const perDiemCommands = [
    /** Only the quantities are the claimant's to say. The rates and their currency are the workspace's. */
    command({
        name: WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST,
        parameters: {
            attendees,
            billable,
            category,
            created,
            reimbursable,
            tag,
            ...expenseIDs,
            policyID: id,
            customUnitRateID: id,
            subRates: listOf(record({id, quantity: number})),
            startDateTime: day,
            endDateTime: day,
            description: optional(html),
        },
        knownBy: 'transactionID',
        run: (call, {policyID, customUnitRateID, subRates: lines, startDateTime: start, endDateTime: end, description, ...sent}) => {
            const policy = call.records.policy(policyID);
            const place = findPlace(call, sent.chatReportID, undefined, undefined);
            const unit = policy.arePerDiemRatesEnabled ? getPerDiemCustomUnit(policy) : undefined;
            const destination = unit?.rates?.[customUnitRateID];
            if (place.chat.policyID !== policyID || !unit || !destination || destination.enabled === false) {
                throw new Refusal(`The workspace of this chat has no per-diem rate "${customUnitRateID}".`, {reason: CONST.REFUSAL_REASON.RATE_GONE});
            }
            const subRates = lines.map(({id: subRateID, quantity}) => {
                const known = destination.subRates?.find((subRate) => subRate.id === subRateID);
                if (!known) {
                    throw new Refusal(`The destination has no line "${subRateID}".`, {reason: CONST.REFUSAL_REASON.RATE_GONE});
                }
                if (quantity <= 0 || quantity > LARGEST_QUANTITY) {
                    throw new Refusal(`"${subRateID}" cannot be claimed ${quantity} times.`);
                }
                return {id: subRateID, name: known.name, rate: known.rate, quantity};
            });
            if (subRates.length === 0 || end < start) {
                throw new Refusal('A per-diem expense needs at least one line, and cannot end before it begins.');
            }
            const currency = destination.currency ?? CONST.CURRENCY.USD;
            const merchant = `${destination.name ?? ''}, ${describeDays(call, start, end)}`;
            const customUnit = {customUnitID: unit.customUnitID, customUnitRateID, name: unit.name, subRates, attributes: {dates: {start, end}}};
            const entered = {...sent, amount: getPerDiemAmount(subRates, currency), currency, merchant, comment: description};
            const {reportID} = placeExpense(call, place, entered, {comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit}});
            return answerWith(call, place, reportID, sent.transactionThreadReportID);
        },
    }),
];
