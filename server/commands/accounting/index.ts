import type {Command} from '../command';
import {netSuiteCommands} from './netSuite';
import {quickbooksDesktopCommands} from './quickbooksDesktop';
import {quickbooksOnlineCommands} from './quickbooksOnline';
import {sageIntacctCommands} from './sageIntacct';
import {xeroCommands} from './xero';

export const ACCOUNTING_COMMANDS: readonly Command[] = [
    ...netSuiteCommands,
    ...quickbooksDesktopCommands,
    ...quickbooksOnlineCommands,
    ...sageIntacctCommands,
    ...xeroCommands,
];
