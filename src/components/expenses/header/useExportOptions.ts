/*
 * Turns a selection of expenses into popover entries, each of which starts one export. The hook
 * reads the counted expenses, the policy and both template lists from the store, and
 * `getExportOptions` combines them with the ticked IDs. Pressing an entry checks the connection,
 * starts the export and then tells the caller. The CSV reports its own failure through a callback,
 * while a template is queued and answered with a notice.
 */
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {exportReportToCSV} from '@/libs/actions/ExpenseReport';
import {type ExportTemplate, getExportTemplates, queueExportSearchWithTemplate} from '@/libs/actions/Search';
import {listCountedExpenses} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import type {Report} from '@/types';

/** The files that can be made of a report's expenses: the plain CSV, and one for each template. */
export function useExportOptions({reportID, policyID}: Report) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {isOffline} = useNetwork();
    // The counted IDs are kept as a set because they serve twice: as a filter for the selection
    // and, by size, as the measure of the whole report.
    const {counted, policy, ofIntegrations, ofAccount} = useComputed(
        () => ({
            counted: new Set(listCountedExpenses(reportID).map(({transactionID}) => transactionID)),
            policy: getPolicy(policyID),
            ofIntegrations: Korund.get(KORUNDKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES),
            ofAccount: Korund.get(KORUNDKEYS.NVP_CSV_EXPORT_LAYOUTS),
        }),
        [reportID, policyID],
    );

    const tell = (title: string, prompt: string) =>
        showConfirmModal({title, prompt, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false});

    /** `onStarted` is not called without a connection: then nothing starts, and the user is told. */
    const getExportOptions = (ids: readonly string[], onStarted?: () => void): PopoverMenuItem[] => {
        // IDs that the report doesn't count drop out here, so the exports below see only the
        // remaining ones.
        const transactionIDList = ids.filter((id) => counted.has(id));
        const toEntry = (text: string, start: () => void, description?: string): PopoverMenuItem => ({
            text,
            description,
            icon: 'Table',
            shouldCallAfterModalHide: true,
            onSelected: () => {
                if (isOffline) {
                    void tell(translate('common.youAppearToBeOffline'), translate('reportHeader.exportOffline'));
                    return;
                }
                // `onStarted` follows at once and doesn't wait for a file. A caller may clear its
                // selection there, since the IDs were already gathered in `transactionIDList`.
                start();
                onStarted?.();
            },
        });
        const onFailed = () => tell(translate('common.downloadFailedTitle'), translate('common.downloadFailedDescription'));
        // Compared after filtering: with three counted expenses, four ticked ones of which one
        // isn't counted still make the whole report, while two make a part.
        const isWhole = transactionIDList.length === counted.size;
        // A whole report is named by its ID besides its expenses. For a part the report list stays
        // empty, so that the expense IDs alone describe what is wanted.
        const beginExportWithTemplate = (template: ExportTemplate) => {
            queueExportSearchWithTemplate({
                templateName: template.templateName,
                templateType: template.type,
                jsonQuery: '{}',
                reportIDList: isWhole ? [reportID] : [],
                transactionIDList,
                policyID: template.policyID,
            });
            void tell(translate('export.exportInProgress'), translate('export.dovettaWillSend'));
        };
        return [
            toEntry(translate('export.basicExport'), () => exportReportToCSV({reportID, transactionIDList}, onFailed, translate)),
            ...getExportTemplates(ofIntegrations, ofAccount, translate, policy, isWhole).map((template) =>
                toEntry(template.name, () => beginExportWithTemplate(template), template.description),
            ),
        ];
    };

    return {getExportOptions};
}
