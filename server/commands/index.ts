import {accountSafetyCommands} from './accountSafety';
import {appCommands} from './app';
import {approvalCommands} from './approval';
import type {Command} from './command';
import {commentCommands} from './comments';
import {contactMethodCommands} from './contactMethods';
import {delegateCommands} from './delegates';
import {expenseEditCommands} from './expenseEdits';
import {expenseMoveCommands} from './expenseMoves';
import {expenseCommands} from './expenses';
import {invoiceCommands} from './invoices';
import {memberCommands} from './members';
import {onboardingCommands} from './onboarding';
import {perDiemCommands} from './perDiem';
import {preferenceCommands} from './preferences';
import {profileCommands} from './profile';
import {reportFieldCommands} from './reportFields';
import {reportCommands} from './reports';
import {roomCommands} from './rooms';
import {signInCommands} from './signIn';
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
    ...invoiceCommands,
    ...trackedExpenseCommands,
    ...expenseEditCommands,
    ...expenseMoveCommands,
    ...approvalCommands,
];

export const COMMANDS: ReadonlyMap<string, Command> = new Map(ALL_COMMANDS.map((command) => [command.name, command]));
