import {type ComponentType, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {getComponentDisplayName} from '@/common/getComponentDisplayName';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openReport} from '@/libs/actions/Report';
import {toMemberID} from '@/libs/base/toMemberID';
import {isValidMoneyRequestType} from '@/libs/model/IOURequestUtils';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {getStepPlace, getStepReportRecords, getStepTransaction} from './stepRecords';
import type {StepProps, StepRouteProps, WithStepReportProps, WithStepTransactionProps} from './types';
import {useShowNotFoundPageInIOUStep} from './useShowNotFoundPageInIOUStep';

const ACTIONS: readonly string[] = Object.values(CONST.IOU.ACTION);

function named<Props>(Wrapper: ComponentType<Props>, name: string): ComponentType<Props> {
    Wrapper.displayName = name;
    return Wrapper;
}

/** Hands a step its expense, from the place that its address means. */
export function withStepTransaction<Props extends StepRouteProps>(Page: ComponentType<Props & WithStepTransactionProps>): ComponentType<Props> {
    function WithStepTransaction(props: Props) {
        const {action, iouType, transactionID} = props.route.params;
        const found = useComputed(() => getStepTransaction({action, iouType, transactionID}), [action, iouType, transactionID]);
        const isFocused = useIsScreenFocused();
        const [lastFound, setLastFound] = useState(found);
        if (found && found !== lastFound) {
            setLastFound(found);
        }
        // A draft goes when its expense is made. The steps keep their looks while they leave.
        const transaction = found ?? lastFound;
        if (!transaction) {
            return isFocused && !props.isTab ? <NotFoundPage /> : null;
        }
        return <Page {...props} transaction={transaction} />;
    }
    return named(WithStepTransaction, `withStepTransaction(${getComponentDisplayName(Page)})`);
}

/** A link may lead to the step of a saved expense whose thread has never been opened on this device. */
function useIsLoadingThread(reportID: string, isWanted: boolean, hasReport: boolean): boolean {
    const {isOffline} = useNetwork();
    const [metadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, toMemberID(reportID)));
    const isMissing = isWanted && !hasReport;
    useEffect(() => {
        if (isMissing) {
            openReport(reportID);
        }
    }, [isMissing, reportID]);
    return isMissing && !isOffline && metadata?.isLoadingInitialReportActions !== false;
}

/**
 * Hands a step its report and workspace, unless the address is nonsense or names a chat in which the user may not write.
 *
 * @param shouldIncludeDeprecatedIOUType Lets the types `REQUEST` and `SEND` pass, which only the first step of a flow gets.
 */
export function withStepReport<Props extends StepRouteProps>(
    Page: ComponentType<Props & WithStepReportProps>,
    shouldIncludeDeprecatedIOUType = false,
): ComponentType<Props> {
    function WithStepReport(props: Props) {
        const {action, iouType, transactionID, reportID} = props.route.params;
        const records = useComputed(() => getStepReportRecords({action, iouType, transactionID, reportID}), [action, iouType, transactionID, reportID]);
        const {report} = records;
        const isNew = action === CONST.IOU.ACTION.CREATE;
        const canWrite = useComputed(() => !isNew || !report || canUserPerformWriteAction(report, false), [isNew, report]);
        const isLoading = useIsLoadingThread(reportID, !!transactionID && getStepPlace({action, iouType}) === 'saved', !!report);

        const isDeprecated = iouType === CONST.IOU.TYPE.REQUEST || iouType === CONST.IOU.TYPE.SEND;
        const isKnown =
            ACTIONS.includes(action) && isValidMoneyRequestType(iouType) && (!isNew || !isDeprecated || shouldIncludeDeprecatedIOUType || !!props.isTab);
        if (!isKnown || !canWrite) {
            return <NotFoundPage />;
        }
        return isLoading ? <FullScreenLoadingIndicator /> : <Page {...props} {...records} />;
    }
    return named(WithStepReport, `withStepReport(${getComponentDisplayName(Page)})`);
}

/** Both guards, with all that they know gathered in one `step`. */
export function withStep(Page: ComponentType<StepProps>): ComponentType<StepRouteProps> {
    function WithStep({route: {params}, isTab = false, ...records}: StepRouteProps & WithStepReportProps & WithStepTransactionProps) {
        const {action, iouType, reportActionID} = params;
        const {transaction, report, policy, policyTags, policyCategories} = records;
        const isRefused = useShowNotFoundPageInIOUStep(action, iouType, reportActionID, report, transaction);
        // What was saved on a step can take the right to it away. It must not turn into "not found" while it leaves.
        const isNotFound = useIsScreenFocused() && isRefused;
        const state = {place: getStepPlace(params), isEditing: action === CONST.IOU.ACTION.EDIT, isTab, isNotFound};
        return <Page step={{...params, ...state, transaction, report, policy, policyTags, policyCategories}} />;
    }
    named(WithStep, getComponentDisplayName(Page));
    return withStepReport<StepRouteProps>(withStepTransaction<StepRouteProps & WithStepReportProps>(WithStep), true);
}
