import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type ExportTemplate, exportSearchItemsToCSV, getExportTemplates, queueExportSearchWithTemplate} from '@/libs/actions/Search';
import {getPolicy} from '@/libs/records/policies';
import {Growl} from '@/libs/ui/Growl';
import type {SearchQueryJSON} from '@/types';
import {listExpenseIDs, type Selection} from './selection';
import {useBulkGuards} from './useBulkGuards';

const {EXPENSE, EXPENSE_REPORT, INVOICE} = CONST.SEARCH.DATA_TYPES;

function areWholeReports({type}: SearchQueryJSON, {selectedReports, selectedTransactions}: Selection): boolean {
    if (type === EXPENSE) {
        return Object.values(selectedTransactions).every(({isFromOneTransactionReport}) => isFromOneTransactionReport);
    }
    return (type === EXPENSE_REPORT || type === INVOICE) && selectedReports.length > 0;
}

/** The files that can be made of the selection: the plain CSV, and one for each template. */
export function useBulkExport(queryJSON: SearchQueryJSON, selection: Selection): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {online, tell, endSelection} = useBulkGuards();
    const {setShouldRecheckResults} = useSearchActions();
    const {areAllMatchingItemsSelected: isAll, selectedReports, selectedTransactions} = selection;
    const templates = useComputed(() => {
        const [policyID, ...otherPolicyIDs] = new Set(Object.values(selectedTransactions).map((entry) => entry.policyID));
        return getExportTemplates(
            Korund.get(KORUNDKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES),
            Korund.get(KORUNDKEYS.NVP_CSV_EXPORT_LAYOUTS),
            translate,
            otherPolicyIDs.length === 0 ? getPolicy(policyID) : undefined,
            areWholeReports(queryJSON, selection),
        );
    }, [queryJSON, selection, selectedTransactions, translate]);

    /** With both lists empty the server takes all that the query finds. */
    const describeSelection = () => ({
        jsonQuery: JSON.stringify(queryJSON),
        reportIDList: isAll ? [] : selectedReports.map(({reportID}) => reportID),
        transactionIDList: isAll ? [] : listExpenseIDs(selection),
    });

    const beginExportWithTemplate = ({templateName, type, policyID}: Pick<ExportTemplate, 'policyID' | 'templateName' | 'type'>) => {
        queueExportSearchWithTemplate({...describeSelection(), templateName, templateType: type, policyID});
        endSelection();
    };

    const offerToSendAll = async () => {
        const {action} = await showConfirmModal({
            title: translate('searchBulk.exportAllTitle'),
            prompt: translate('searchBulk.exportAllPrompt'),
            confirmText: translate('searchBulk.exportAllConfirm'),
            cancelText: translate('common.cancel'),
        });
        if (action === ModalActions.CONFIRM) {
            beginExportWithTemplate({templateName: CONST.REPORT.EXPORT_OPTIONS.EXPENSE_LEVEL_EXPORT, type: CONST.EXPORT_TEMPLATE_TYPES.INTEGRATIONS});
            Growl.success(translate('export.dovettaWillSend'));
        }
    };

    /** What has gone since it was ticked isn't in the file, so it shouldn't stay in the list. */
    const download = () => {
        const onFailed = () => tell(translate('common.downloadFailedTitle'), translate('common.downloadFailedDescription'));
        exportSearchItemsToCSV({...describeSelection(), query: queryJSON.status}, onFailed, translate);
        setShouldRecheckResults(true);
        endSelection();
    };

    const toEntry = (text: string, start: () => void, description?: string): PopoverMenuItem => ({
        text,
        description,
        icon: 'Table',
        shouldCallAfterModalHide: true,
        onSelected: online(start),
    });
    const startTemplate = (template: ExportTemplate) => () => {
        beginExportWithTemplate(template);
        tell(translate('export.exportInProgress'), translate('export.dovettaWillSend'));
    };
    return [
        toEntry(translate('export.basicExport'), isAll ? offerToSendAll : download),
        ...templates.map((template) => toEntry(template.name, startTemplate(template), template.description)),
    ];
}
