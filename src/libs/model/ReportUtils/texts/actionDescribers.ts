import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {
    getIOUReportIDFromReportActionPreview,
    getLinkedTransactionID,
    getOriginalMessageOfType,
    getReportActionHtml,
    listFragments,
} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isCreatedTaskReportAction, isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isReversedTransaction} from '@/libs/model/ReportActionsUtils/facts/states';
import {replaceBaseURLInPolicyChangeLogAction} from '@/libs/model/ReportActionsUtils/relations/displayList';
import {type ActionText, actionTextFromHtml, actionTextFromPlain} from '@/libs/model/ReportActionsUtils/texts/actionText';
import {getCardIssuedMessage} from '@/libs/model/ReportActionsUtils/texts/cards';
import {getTaskCreatedMessage} from '@/libs/model/TaskUtils/texts/taskTexts';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, ReportAction} from '@/types';
import {getTextWithMentions} from './commentText';
import {getIOUReportActionDisplayMessage, getTransactionReportName} from './expenseMessages';
import {getDeletedParentActionText} from './lastMessage';
import {getReportPreviewMessage} from './previewMessage';

const {TYPE} = CONST.REPORT.ACTIONS;

export type ActionContext = {
    /** The report that holds the action. Without it the one that the action names is taken. */
    report?: Maybe<Report>;
    /** The thread that the text is to name. A mention of it is left without a name. */
    childReportID?: string;
};

/** One entry of the table of texts. Where it gives nothing, or an empty text, the stored message stands in. */
export type Describe = (action: ReportAction, context: ActionContext) => ActionText | undefined;

type Write = (action: ReportAction, context: ActionContext) => string | undefined;

/** Words that are the same for every action of the name. */
export function fixed(key: PlainTranslationKey): Describe {
    return () => actionTextFromPlain(translateLocal(key));
}

/** Words that are made from the payload. Without one they would be a sentence with holes. */
export function fromPayload(describe: Describe): Describe {
    return (action, context) => (action.originalMessage ? describe(action, context) : undefined);
}

/** For a function that writes plain text from the payload. Its result is encoded for the markup. */
export function plain(write: Write): Describe {
    return fromPayload((action, context) => actionTextFromPlain(write(action, context) ?? ''));
}

/** For a function that writes markup from the payload, and has encoded the names in it. */
export function markup(write: Write): Describe {
    return fromPayload((action, context) => actionTextFromHtml(write(action, context) ?? ''));
}

/** The message as it was written. Older events come as pieces of text, the first of which is their author's name. */
export function stored(action: ReportAction, {childReportID}: ActionContext): ActionText {
    const filled = replaceBaseURLInPolicyChangeLogAction(action);
    const html = getReportActionHtml(filled);
    if (html) {
        return {html, text: getTextWithMentions(filled, childReportID)};
    }
    const pieces = listFragments(action.message).filter(({style}) => style !== 'strong');
    return actionTextFromPlain(
        pieces
            .map(({text}) => text ?? '')
            .join('')
            .trim(),
    );
}

/** The stored message, and these words where there is none. */
export function storedOr(key: PlainTranslationKey): Describe {
    return (action, context) => {
        const message = stored(action, context);
        return message.text.trim() ? message : actionTextFromPlain(translateLocal(key));
    };
}

export const comment: Describe = (action, context) => {
    if (isDeletedAction(action)) {
        return actionTextFromPlain(getDeletedParentActionText(action));
    }
    const taskAnnouncement = isCreatedTaskReportAction(action) && getTaskCreatedMessage(action, getReport(action.childReportID));
    if (taskAnnouncement) {
        return actionTextFromPlain(taskAnnouncement);
    }
    // Some markup, such as a rule or an empty block, has no words.
    const {text, html} = stored(action, context);
    return {text: text.trim() ? text : translateLocal('reportEvents.wroteMessage'), html};
};

export const expense: Describe = (action, {report}) => {
    if (isDeletedAction(action) || isReversedTransaction(action)) {
        return actionTextFromPlain(getTransactionReportName({reportAction: action}));
    }
    // Without the expense its amount would be told as zero.
    const transaction = getTransaction(getLinkedTransactionID(action));
    return transaction || isPayAction(action) ? actionTextFromPlain(getIOUReportActionDisplayMessage(action, transaction, report)) : undefined;
};

export const reportPreview: Describe = (action) =>
    actionTextFromPlain(getReportPreviewMessage(getReport(getIOUReportIDFromReportActionPreview(action)), action));

/** A step of the approval, with the report's total at that time. */
export function approvalStep(key: 'reportEvents.submitted' | 'reportEvents.approved' | 'reportEvents.unapproved'): Describe {
    return ({originalMessage}) => {
        const step = {amount: undefined, currency: undefined, automaticAction: false, ...originalMessage};
        if (step.automaticAction && key === 'reportEvents.approved') {
            return actionTextFromPlain(translateLocal('reportEvents.approvedByRules'));
        }
        return actionTextFromPlain(translateLocal(key, typeof step.amount === 'number' ? convertToDisplayString(Math.abs(step.amount), step.currency) : ''));
    };
}

/** Only the user's own cards are at hand, and only those are linked. */
export const card = markup((reportAction, {report}) => {
    const cardID = getOriginalMessageOfType(reportAction, TYPE.CARD_ISSUED_VIRTUAL, TYPE.CARD_REPLACED_VIRTUAL, TYPE.CARD_ASSIGNED)?.cardID;
    const ownCard = cardID ? Korund.getField(KORUNDKEYS.CARD_LIST, String(cardID)) : undefined;
    return getCardIssuedMessage({reportAction, shouldRenderHTML: true, policyID: report?.policyID, ledgerraCard: ownCard, companyCard: ownCard});
});

export const directorInformation: Describe = (action) => {
    const request = getOriginalMessageOfType(action, TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED);
    if (request?.completed) {
        return actionTextFromPlain(translateLocal('reportEvents.directorInformationGiven'));
    }
    const {bankAccountLastFour = '', currency = '', memberName} = request ?? {};
    return actionTextFromPlain(
        memberName
            ? `${memberName} ${translateLocal('signerInfoStep.isConnecting', {bankAccountLastFour, currency})}`
            : translateLocal('reportEvents.directorInformationRequired', bankAccountLastFour),
    );
};
