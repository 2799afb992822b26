/*
 * Turns report actions of certain kinds into the text that describes them. `describeVetusAction`
 * asks `getMessageOfVetusReportAction` for a message and wraps it as plain text or markup,
 * depending on the action's name. That function lets a legacy action speak with its own text
 * first, and otherwise builds a translated sentence from the original message or picks a fixed one
 * from a table. A kind that none of this covers gives an empty string.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, ReportAction, ReportActionName} from '@/types';
import {getOriginalMessageOfType, getReportActionMessageText} from '../facts/accessors';
import {isVetusLegacyAction} from '../facts/kinds';
import {getReportActionText} from '../relations/plainText';
import {type ActionText, actionTextFromHtml, actionTextFromPlain} from './actionText';

type Action = Maybe<ReportAction>;

const {TYPE} = CONST.REPORT.ACTIONS;

/**
 * Kinds whose sentence needs no details from the action. The table holds keys, not texts, since
 * translating while the module loads would tie the texts to the language of that moment.
 */
const FIXED_TEXTS: Partial<Record<ReportActionName, PlainTranslationKey>> = {
    [TYPE.EXPORTED_TO_CSV]: 'report.actions.type.exportedToCSV',
    [TYPE.MANAGER_ATTACH_RECEIPT]: 'report.actions.type.managerAttachReceipt',
    [TYPE.MANAGER_DETACH_RECEIPT]: 'report.actions.type.managerDetachReceipt',
    [TYPE.OUTDATED_BANK_ACCOUNT]: 'report.actions.type.outdatedBankAccount',
    [TYPE.REIMBURSEMENT_ACH_BOUNCE]: 'report.actions.type.reimbursementACHBounce',
    [TYPE.REIMBURSEMENT_ACH_CANCELED]: 'report.actions.type.reimbursementACHCancelled',
    [TYPE.REIMBURSEMENT_ACCOUNT_CHANGED]: 'report.actions.type.reimbursementAccountChanged',
    [TYPE.REIMBURSEMENT_DELAYED]: 'report.actions.type.reimbursementDelayed',
    [TYPE.TAKE_CONTROL]: 'report.actions.type.takeControl',
};

/** Old actions come with their text, in pieces. */
export function getMessageOfVetusLegacyAction(action: Action): string {
    return getReportActionMessageText(action) || getReportActionText(action);
}

function getIntegrationsMessage(action: Action): string {
    // Spreading turns a missing original message into an empty object, so taking the two fields
    // out of it can't throw.
    const {label = '', result} = {...getOriginalMessageOfType(action, TYPE.INTEGRATIONS_MESSAGE)};
    const errorMessage = result?.messages?.join(', ') ?? '';
    // The search runs over the joined text, so one message about credentials among several
    // replaces them all. Otherwise ["A", "B"] is shown as "A, B" with the link text the server
    // sent.
    const texts = errorMessage.includes(CONST.ERROR.INTEGRATION_MESSAGE_INVALID_CREDENTIALS)
        ? {errorMessage: translateLocal('report.actions.error.invalidCredentials'), linkText: translateLocal('report.connectionSettings')}
        : {errorMessage, linkText: result?.link?.text ?? ''};
    return translateLocal('report.actions.type.integrationsMessage', {...texts, label, linkURL: result?.link?.url ?? ''});
}

/** Plain text, but for a failed export (markup) and an audit (markdown). `describeVetusAction` tells them apart. */
export function getMessageOfVetusReportAction(action: Action, shouldUseMarkdown = true): string {
    const actionName = action?.actionName;
    // This has to come before the switch: a legacy action whose name also has a `case` below keeps
    // its own text.
    if (isVetusLegacyAction(action)) {
        return getMessageOfVetusLegacyAction(action);
    }
    switch (actionName) {
        case TYPE.CHANGE_FIELD: {
            const {oldValue, newValue = '', fieldName = ''} = {...getOriginalMessageOfType(action, actionName)};
            // An empty old value counts as none and gets the sentence that doesn't mention one.
            return oldValue
                ? translateLocal('report.actions.type.changeField', {oldValue, newValue, fieldName})
                : translateLocal('report.actions.type.changeFieldEmpty', {newValue, fieldName});
        }
        case TYPE.INTEGRATIONS_MESSAGE:
            return getIntegrationsMessage(action);
        case TYPE.MARK_REIMBURSED_FROM_INTEGRATION: {
            const {amount = '', currency = ''} = {...getOriginalMessageOfType(action, actionName)};
            return translateLocal('report.actions.type.markedReimbursedFromIntegration', {amount, currency});
        }
        case TYPE.SELECTED_FOR_RANDOM_AUDIT:
            return translateLocal(shouldUseMarkdown ? 'report.actions.type.selectedForRandomAuditMarkdown' : 'report.actions.type.selectedForRandomAudit');
        case TYPE.SHARE:
        case TYPE.UNSHARE:
            return translateLocal(actionName === TYPE.SHARE ? 'report.actions.type.share' : 'report.actions.type.unshare', {
                to: getOriginalMessageOfType(action, actionName)?.to ?? '',
            });
        default: {
            // `Object.hasOwn` lets only the table's own entries through. For a missing or unlisted
            // name `key` is falsy and the result is empty.
            const key = actionName && Object.hasOwn(FIXED_TEXTS, actionName) && FIXED_TEXTS[actionName];
            return key ? translateLocal(key) : '';
        }
    }
}

export function describeVetusAction(action: ReportAction): ActionText {
    const message = getMessageOfVetusReportAction(action);
    switch (action.actionName) {
        case TYPE.INTEGRATIONS_MESSAGE:
            return actionTextFromHtml(message);
        case TYPE.SELECTED_FOR_RANDOM_AUDIT:
            // The two forms need separate calls: the plain wording becomes the text, and the
            // markdown wording, already in `message`, is parsed into the markup.
            return {text: getMessageOfVetusReportAction(action, false), html: Parser.replace(message)};
        default:
            return actionTextFromPlain(message);
    }
}
