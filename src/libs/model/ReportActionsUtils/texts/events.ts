/*
 * Words a few report events in the reader's language. Some are fixed sentences; the others look
 * first into the action or the dismissal for a stored text, a recipient or the name of a
 * violation.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, ReportAction} from '@/types';
import {getOriginalMessageOfType} from '../facts/accessors';
import {getReportActionText} from '../relations/plainText';

const {TYPE} = CONST.REPORT.ACTIONS;

export function getRetractedMessage(): string {
    return translateLocal('reportEvents.retracted');
}

export function getReopenedMessage(): string {
    return translateLocal('reportEvents.reopened');
}

/** The travel service words its own updates. */
export function getTravelUpdateMessage(action: Maybe<ReportAction>): string {
    // `||` rather than `??`: an action without a message yields '', and that too must lead to the
    // general wording.
    return getReportActionText(action) || translateLocal('reportEvents.travelUpdate');
}

export function getDynamicExternalWorkflowRoutedMessage(action: Maybe<ReportAction>, translate: Translate = translateLocal): string {
    // `to` was copied into the action by `getDynamicExternalWorkflowRoutedAction`, which puts ''
    // there when the action before it names nobody.
    return translate('iou.routedDueToDEW', {to: formatPhoneNumber(getOriginalMessageOfType(action, TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED)?.to)});
}

/**
 * Only the name of the violation picks the sentence; `reason` is not read. A missing dismissal
 * gets the general wording.
 */
export function getDismissedViolationMessageText(dismissal: Maybe<{reason?: string; violationName?: string}>): string {
    switch (dismissal?.violationName) {
        case CONST.VIOLATIONS.RTER:
            return translateLocal('reportEvents.markedAsCash');
        case CONST.VIOLATIONS.DUPLICATED_TRANSACTION:
            return translateLocal('violations.resolvedDuplicates');
        default:
            return translateLocal('reportEvents.dismissedViolation');
    }
}
