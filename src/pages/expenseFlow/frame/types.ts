import type {IOUFlowAction, IOUType} from '@/libs/actions/IOU';
import type {Policy, PolicyCategories, PolicyTagLists, Report, Transaction} from '@/types';

/** What the address of a step says. */
export type StepParams = {
    action: IOUFlowAction;
    iouType: IOUType;
    transactionID: string;
    /** Where the expense was begun, which may be a report that does not exist yet. For a saved expense, its thread. */
    reportID: string;
    reportActionID?: string;
    backTo?: string;
    /** The report to show once the expense is made. */
    backToReport?: string;
    participantsAutoAssigned?: string;
    pageIndex?: string;
    orderWeight?: string;
    openedFrom?: string;
};

export type StepRouteProps = {
    route: {params: StepParams};
    /** The step is a tab of a start page, which has the header. */
    isTab?: boolean;
};

export type WithStepTransactionProps = {transaction: Transaction | undefined};

export type WithStepReportProps = {
    report: Report | undefined;
    policy: Policy | undefined;
    policyTags: PolicyTagLists | undefined;
    policyCategories: PolicyCategories | undefined;
};

/** Where the changes of a step go. */
export type StepPlace = 'draft' | 'saved' | 'splitDraft';

/** All that a step knows of its expense. */
export type Step = StepParams &
    WithStepTransactionProps &
    WithStepReportProps & {
        place: StepPlace;
        isEditing: boolean;
        isTab: boolean;
        /** The expense is one that the user may not change. */
        isNotFound: boolean;
    };

export type StepProps = {step: Step};
