/*
 * Builds the export entry of the menu with its submenu. The options that go through the accounting
 * connection pass a permission check first, while the file exports come from useExportOptions and
 * cover all the given expenses.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getSecondaryExportReportActions} from '@/libs/model/ReportSecondaryActionUtils';
import {getIntegrationExportIcon} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';
import {type ExportChoice, useAccountingExport} from '../useAccountingExport';
import {useExportOptions} from '../useExportOptions';
import type {ReportOffers} from '../useReportOffers';
import type {MenuEntry} from './types';

const {EXPORT_TO_INTEGRATION, MARK_AS_EXPORTED} = CONST.REPORT.EXPORT_OPTIONS;

/** The ways into the books, as far as the user may take them, and then the files. */
export function useExportEntry(report: Report, {policy, expenses, connectionName}: ReportOffers): MenuEntry {
    const {translate} = useLocalize();
    // Worked out again only when the report or its policy changes.
    const allowed = useComputed(() => getSecondaryExportReportActions(report, policy), [report, policy]);
    const exportReport = useAccountingExport(report, connectionName);
    const {getExportOptions} = useExportOptions(report);

    // Gives a list of one entry or none, so that a choice that is not allowed vanishes when the
    // list is spread.
    const toBooks = (choice: ExportChoice, text: string): MenuEntry[] =>
        allowed.includes(choice) ? [{text, icon: getIntegrationExportIcon(connectionName), onSelected: () => exportReport(choice)}] : [];

    // With no connection name and only MARK_AS_EXPORTED allowed, the first spread is empty, the
    // second gives one entry, and the files follow. The last map sets the same label on each entry
    // and replaces one it already had.
    return {
        text: translate('common.export'),
        backButtonText: translate('common.export'),
        icon: 'Upload',
        subMenuItems: [
            ...(connectionName ? toBooks(EXPORT_TO_INTEGRATION, translate('workspace.common.exportIntegrationSelected', {connectionName})) : []),
            ...toBooks(MARK_AS_EXPORTED, translate('workspace.common.markAsExported')),
            ...getExportOptions(expenses.map(({transactionID}) => transactionID)),
        ].map((entry) => ({...entry, sentryLabel: CONST.SENTRY_LABEL.MORE_MENU.EXPORT_FILE})),
    };
}
