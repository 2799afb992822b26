/*
 * Maps the troubleshooting, console and debug record screens to pages imported on demand from
 * three modules. Some keys belong to the SETTINGS group, but are registered here and not in
 * settings.ts.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Shared by the console and the page for sharing its log.
 */
const consolePages = () => import('@/pages/debug/console');

/**
 * The troubleshoot page in settings and the test tools modal both come from here.
 */
const troubleshootPages = () => import('@/pages/settings/troubleshoot');

const recordPages = () => import('@/pages/debug/records');

/**
 * Creating a report action or a violation has its own screen and component, apart from viewing
 * one.
 */
export const DEBUG_PAGES = {
    [SCREENS.SETTINGS.TROUBLESHOOT]: later(troubleshootPages, 'TroubleshootPage'),
    [SCREENS.TEST_TOOLS_MODAL.ROOT]: later(troubleshootPages, 'TestToolsPage'),
    [SCREENS.DEBUG.REPORT]: later(recordPages, 'DebugReportPage'),
    [SCREENS.DEBUG.REPORT_ACTION]: later(recordPages, 'DebugReportActionPage'),
    [SCREENS.DEBUG.REPORT_ACTION_CREATE]: later(recordPages, 'DebugReportActionCreatePage'),
    [SCREENS.DEBUG.TRANSACTION]: later(recordPages, 'DebugTransactionPage'),
    [SCREENS.DEBUG.TRANSACTION_VIOLATION]: later(recordPages, 'DebugTransactionViolationPage'),
    [SCREENS.DEBUG.TRANSACTION_VIOLATION_CREATE]: later(recordPages, 'DebugTransactionViolationCreatePage'),
    [SCREENS.DEBUG.DETAILS_CONSTANT_PICKER_PAGE]: later(recordPages, 'DebugDetailsConstantPickerPage'),
    [SCREENS.DEBUG.DETAILS_DATE_TIME_PICKER_PAGE]: later(recordPages, 'DebugDetailsDateTimePickerPage'),
    [SCREENS.SETTINGS.CONSOLE]: later(consolePages, 'ConsolePage'),
    [SCREENS.SETTINGS.SHARE_LOG]: later(consolePages, 'ShareLogPage'),
} satisfies PageTable;
