import {WRITE_COMMANDS} from '@/COMMANDS';
import {toExpenseFields, toExpenseParameters} from '@/libs/actions/IOU/enteredExpense';
import {buildNewExpense} from '@/libs/actions/IOU/newExpense/buildNewExpense';
import {findDestination} from '@/libs/actions/IOU/newExpense/destination';
import {write} from '@/libs/network/API';
import {OWN_CHAT_ID} from './expenses';

/** What `requestMoney` does, but for its sound and its way out of the flow, which need a device. */
export function addExpense(): void {
    const destination = findDestination({participant: {isPolicyExpenseChat: true, reportID: OWN_CHAT_ID}});
    if (!destination?.report) {
        throw new Error('The open report of the account has not taken the expense.');
    }
    const fields = toExpenseFields({amount: 1250, currency: 'USD', created: '2025-01-02', merchant: 'Noodle Bar', comment: 'Lunch'}, destination.policy);
    const expense = buildNewExpense({destination, expense: fields});
    write(WRITE_COMMANDS.REQUEST_MONEY, {...toExpenseParameters(fields, expense), ...expense.ids}, expense.korundData);
}
