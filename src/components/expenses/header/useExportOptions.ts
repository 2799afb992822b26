import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {exportReportToCSV} from '@/libs/actions/ExpenseReport';
import {type ExportTemplate, getExportTemplates, queueExportSearchWithTemplate} from '@/libs/actions/Search';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Report} from '@/types';

/** The files that can be made of a report's expenses: the plain CSV, and one for each template. */
export function useExportOptions({reportID, policyID}: Report) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {isOffline} = useNetwork();
    const {count, policy, ofIntegrations, ofAccount} = useComputed(
        () => ({
            count: getReportTransactions(reportID).filter((expense) => !isTransactionPendingDelete(expense)).length,
            policy: getPolicy(policyID),
            ofIntegrations: Korund.get(KORUNDKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES),
            ofAccount: Korund.get(KORUNDKEYS.NVP_CSV_EXPORT_LAYOUTS),
        }),
        [reportID, policyID],
    );

    const tell = (title: string, prompt: string) =>
        showConfirmModal({title, prompt, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false});

    /** `onStarted` is not called without a connection: then nothing starts, and the user is told. */
    const getExportOptions = (transactionIDList: readonly string[], onStarted?: () => void): PopoverMenuItem[] => {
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
                start();
                onStarted?.();
            },
        });
        const onFailed = () => tell(translate('common.downloadFailedTitle'), translate('common.downloadFailedDescription'));
        const isWhole = transactionIDList.length === count;
        const beginExportWithTemplate = (template: ExportTemplate) => {
            queueExportSearchWithTemplate({
                templateName: template.templateName,
                templateType: template.type,
                jsonQuery: '{}',
                reportIDList: isWhole ? [reportID] : [],
                transactionIDList: [...transactionIDList],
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
