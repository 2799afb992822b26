/*
 * Gathers the expense commands of this folder, from entering and splitting to approval, payment
 * and export, into one flat list for whoever registers them.
 */
import {approvalCommands} from './approval';
import {expenseEditCommands} from './expenseEdits';
import {expenseHoldCommands} from './expenseHolds';
import {expenseMergeCommands} from './expenseMerges';
import {expenseMoveCommands} from './expenseMoves';
import {expenseReportCommands} from './expenseReports';
import {expenseCommands} from './expenses';
import {invoiceCommands} from './invoices';
import {mapCommands} from './maps';
import {paymentCommands} from './payments';
import {perDiemCommands} from './perDiem';
import {recheckCommands} from './recheck';
import {reportExportCommands} from './reportExports';
import {reportFieldCommands} from './reportFields';
import {reportMoveCommands} from './reportMoves';
import {splitCommands} from './splits';
import {trackedExpenseCommands} from './trackedExpenses';

/**
 * Each imported list is spread, so the result holds single commands and no nested lists. A new
 * group of commands has to be both imported and added here, or it will not be part of the list.
 */
export const EXPENSES_COMMANDS = [
    ...reportFieldCommands,
    ...expenseCommands,
    ...perDiemCommands,
    ...mapCommands,
    ...splitCommands,
    ...invoiceCommands,
    ...trackedExpenseCommands,
    ...expenseEditCommands,
    ...expenseHoldCommands,
    ...expenseMergeCommands,
    ...expenseMoveCommands,
    ...expenseReportCommands,
    ...approvalCommands,
    ...paymentCommands,
    ...reportMoveCommands,
    ...reportExportCommands,
    ...recheckCommands,
];
