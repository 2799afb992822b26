import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getReport} from '@/libs/records/reports';
import type {UpdateLists} from '@/libs/records/updateLists';
import {createErrorKey, getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Errors, Report, ReportAction} from '@/types';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Gathers the updates of a new expense. After a refusal, what was changed is as it was before, and what was made stays with an error:
 * the person still has what they entered. All these errors have one key, so closing one closes the others.
 */
export class UpdateCollector {
    readonly errorKey = createErrorKey();

    private readonly made: KorundUpdate[] = [];

    private readonly changed: KorundUpdate[] = [];

    private readonly accepted: KorundUpdate[] = [];

    private readonly refused: KorundUpdate[] = [];

    /** @param shouldKeepRefused false where nothing is lost by taking everything back */
    constructor(private readonly shouldKeepRefused = true) {}

    private get errors(): Errors {
        return getMicroSecondKorundErrorWithTranslationKey('iou.error.genericCreateFailureMessage', this.errorKey);
    }

    change(...updates: KorundUpdate[]): void {
        this.changed.push(...updates);
    }

    make(update: KorundUpdate, ...whenRefused: KorundUpdate[]): void {
        (this.shouldKeepRefused ? this.made : this.changed).push(update);
        this.refused.push(...(this.shouldKeepRefused ? whenRefused : []));
    }

    onSuccess(...updates: KorundUpdate[]): void {
        this.accepted.push(...updates);
    }

    /** A report or chat with the action that it begins with. */
    makeReport(report: Report, createdAction: ReportAction, whenRefused: Parameters<typeof mergeReportUpdate>[1] = {}): void {
        const {reportID} = report;
        const {reportActionID} = createdAction;
        const actions = {[reportActionID]: createdAction};
        const errorFields = {createChat: getMicroSecondKorundErrorWithTranslationKey('report.genericCreateReportFailureMessage', this.errorKey)};
        this.make(
            setUpdate(memberKey(REPORT, reportID), {...report, pendingFields: {createChat: ADD}, errorFields: undefined}),
            mergeReportUpdate(reportID, {...whenRefused, errorFields, pendingFields: {createChat: ADD}}),
        );
        this.make(
            (getReport(reportID) ? mergeUpdate : setUpdate)(memberKey(REPORT_ACTIONS, reportID), actions),
            mergeActionUpdate(reportID, reportActionID, {errors: this.errors}),
        );
        this.make(mergeUpdate(memberKey(REPORT_METADATA, reportID), {isOptimisticReport: true}));
        this.confirmReport(reportID, reportActionID);
    }

    /** Also for a report that an earlier write is to make: should that be refused, this one makes it. */
    confirmReport(reportID: string, createdActionID: string): void {
        this.onSuccess(
            mergeReportUpdate(reportID, {pendingFields: {createChat: null, createReport: null}, errorFields: {createChat: null, createReport: null}}),
            mergeUpdate(memberKey(REPORT_METADATA, reportID), {isOptimisticReport: false}),
        );
        this.confirmAction(reportID, createdActionID);
    }

    makeAction(reportID: string, action: ReportAction): void {
        this.make(
            mergeActionUpdate(reportID, action.reportActionID, action),
            mergeActionUpdate(reportID, action.reportActionID, {errors: this.errors, pendingAction: ADD}),
        );
        this.confirmAction(reportID, action.reportActionID);
    }

    confirmAction(reportID: string, reportActionID: string): void {
        this.onSuccess(mergeActionUpdate(reportID, reportActionID, {pendingAction: null, isOptimisticAction: null, errors: null}));
    }

    finish(): UpdateLists {
        return {
            optimisticData: [...this.made, ...this.changed],
            successData: this.accepted,
            failureData: [...buildFailureUpdates(this.changed), ...this.refused],
        };
    }
}
