import {accountSafetyCommands} from './accountSafety';
import {appCommands} from './app';
import {approvalCommands} from './approval';
import type {Command} from './command';
import {commentCommands} from './comments';
import {contactMethodCommands} from './contactMethods';
import {delegateCommands} from './delegates';
import {expenseEditCommands} from './expenseEdits';
import {expenseHoldCommands} from './expenseHolds';
import {expenseMergeCommands} from './expenseMerges';
import {expenseMoveCommands} from './expenseMoves';
import {expenseReportCommands} from './expenseReports';
import {expenseCommands} from './expenses';
import {invoiceCommands} from './invoices';
import {mapCommands} from './maps';
import {memberCommands} from './members';
import {onboardingCommands} from './onboarding';
import {paymentCommands} from './payments';
import {perDiemCommands} from './perDiem';
import {preferenceCommands} from './preferences';
import {profileCommands} from './profile';
import {recheckCommands} from './recheck';
import {reportExportCommands} from './reportExports';
import {reportFieldCommands} from './reportFields';
import {reportMoveCommands} from './reportMoves';
import {reportCommands} from './reports';
import {roomCommands} from './rooms';
import {savedSearchCommands} from './savedSearches';
import {searchCommands} from './search';
import {signInCommands} from './signIn';
import {splitCommands} from './splits';
import {taskCommands} from './tasks';
import {trackedExpenseCommands} from './trackedExpenses';
import {twoFactorCommands} from './twoFactor';
import {whisperCommands} from './whispers';
import {workspaceCommands} from './workspaces';

/** Every command that the server knows. To add one, write it into the file of its domain; a new file is listed here. */
const ALL_COMMANDS = [
    ...signInCommands,
    ...twoFactorCommands,
    ...delegateCommands,
    ...accountSafetyCommands,
    ...contactMethodCommands,
    ...appCommands,
    ...preferenceCommands,
    ...profileCommands,
    ...reportCommands,
    ...commentCommands,
    ...whisperCommands,
    ...roomCommands,
    ...reportFieldCommands,
    ...taskCommands,
    ...onboardingCommands,
    ...workspaceCommands,
    ...memberCommands,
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
    ...searchCommands,
    ...savedSearchCommands,
];

export const COMMANDS: ReadonlyMap<string, Command> = new Map(ALL_COMMANDS.map((command) => [command.name, command]));
