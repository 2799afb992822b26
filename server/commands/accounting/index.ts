import type {Command} from '../command';
import {connectionCommands} from './connections';
import {netSuiteCommands} from './netSuite';
import {quickbooksDesktopCommands} from './quickbooksDesktop';
import {quickbooksOnlineCommands} from './quickbooksOnline';
import {reconciliationCommands} from './reconciliation';
import {sageIntacctCommands} from './sageIntacct';
import {xeroCommands} from './xero';

export const ACCOUNTING_COMMANDS: readonly Command[] = [
    ...connectionCommands,
    ...netSuiteCommands,
    ...quickbooksDesktopCommands,
    ...quickbooksOnlineCommands,
    ...reconciliationCommands,
    ...sageIntacctCommands,
    ...xeroCommands,
];
