/*
 * Builds the text that tells what a modified-expense action changed. The forms are tried in order:
 * a move between reports, then a distance merchant with its amount, then a list of field changes.
 * For the list, each field becomes a pair of shown texts, pairs with equal texts are dropped, and
 * the rest are sorted into what was changed, set or removed. Since the shown texts are compared
 * and not the raw values, a difference that a reader couldn't see isn't mentioned.
 */
import {CONST} from '@/CONST';
import {joinClauses} from '@/common/joinTexts';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {getCleanedTagName, getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getTagLists, isDefaultTagName} from '@/libs/model/PolicyUtils/facts/tags';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getTextFromHtml} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {nameValue} from '@/libs/model/ReportActionsUtils/texts/fieldNames';
import {getAttendeesListDisplayString} from '@/libs/model/TransactionUtils/facts/fields';
import {getPolicyTags} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, OriginalMessageModifiedExpense, PolicyTagLists, Report, ReportAction} from '@/types';
import {getMovedFromOrToReportMessage} from './moves';
import {buildMessageFragmentForValue, getForDistanceRequest, getMessageLine, getTaxAmountAbsValue} from './wording';

type Change = OriginalMessageModifiedExpense;

/** Both values as they are shown, empty where there is none. */
type FieldChange = {name: string; values: readonly [oldValue: string, newValue: string]; isInQuotes: boolean; isOwnName?: boolean};

type ModifiedExpense = {
    reportAction: Maybe<ReportAction>;
    /** The workspace of the report that holds the action. Its tag lists have names. */
    policyID?: string;
    /** Looked up when they are not given. */
    movedFromReport?: Maybe<Report>;
    movedToReport?: Maybe<Report>;
};

/**
 * Undefined, null and the empty string become an empty text, which later reads as "no value". Zero
 * and false are real values and go through show, so a tax amount that drops to 0 is shown as an
 * amount and not as removed.
 */
function showBoth<Value>(oldValue: Maybe<Value>, newValue: Maybe<Value>, show: (value: Value) => string = String): FieldChange['values'] {
    const showOne = (value: Maybe<Value>) => (value === undefined || value === null || value === '' ? '' : show(value));
    return [showOne(oldValue), showOne(newValue)];
}

/** An expense whose receipt is still being read has no amount, which is stored as zero. */
function showAmounts({oldAmount, amount, oldCurrency, currency}: Change): FieldChange['values'] {
    // The two sides differ on purpose of the wording: an old amount of 0 gives an empty text, so
    // the change reads as setting the amount, while a new amount of 0 is shown. Each side borrows
    // the other's currency when its own is absent.
    return [
        oldAmount ? convertToDisplayString(oldAmount, oldCurrency ?? currency) : '',
        amount === undefined ? '' : convertToDisplayString(amount, currency ?? oldCurrency),
    ];
}

/** A tag has a level for each list of the workspace. */
function listTagChanges(translate: Translate, {oldTag, tag}: Change, tagLists: Maybe<PolicyTagLists>): FieldChange[] {
    const lists = getTagLists(tagLists);
    const oldLevels = getTagArrayFromName(oldTag);
    const newLevels = getTagArrayFromName(tag);
    // The longer tag decides the number of levels, so an added or removed level still gets its
    // entry. One old level against two new ones gives two entries, the second with an empty old
    // text.
    return Array.from({length: Math.max(oldLevels.length, newLevels.length)}, (_, level) => {
        const listName = lists[level]?.name;
        // Lists and levels are matched by position. Without a list at that position, or with a
        // default name, the common word for a tag is used; a workspace's own name is marked so
        // that it later keeps its capitals.
        const ownName = listName && !isDefaultTagName(listName) ? getCleanedTagName(listName) : undefined;
        return {
            name: ownName ?? translate('common.tag'),
            values: showBoth(oldLevels[level], newLevels[level], getCleanedTagName),
            isInQuotes: true,
            isOwnName: !!ownName,
        };
    });
}

function listFieldChanges(translate: Translate, change: Change, tagLists: Maybe<PolicyTagLists>): FieldChange[] {
    const plain = (name: string, values: FieldChange['values']) => ({name, values, isInQuotes: false});
    const quoted = (name: string, values: FieldChange['values']) => ({name, values, isInQuotes: true});
    const showTax = (amount: number) => convertToDisplayString(getTaxAmountAbsValue(amount), change.currency);
    // The order here is the order of the fields within each clause. An old tax amount of 0 is
    // passed as undefined, so the tax reads as set rather than changed, and both tax amounts are
    // shown in change.currency. The filter at the end drops each field whose two texts are equal,
    // which includes fields that the action doesn't mention.
    return [
        plain(translate('iou.amount'), showAmounts(change)),
        quoted(translate('common.description'), showBoth(change.oldComment, change.newComment, getTextFromHtml)),
        plain(
            translate('common.date'),
            showBoth(change.oldCreated, change.created, (date) => formatWithUTCTimeZone(date) || date),
        ),
        quoted(translate('common.merchant'), showBoth(change.oldMerchant, change.merchant)),
        quoted(translate('common.category'), showBoth(change.oldCategory, change.category, getDecodedCategoryName)),
        ...listTagChanges(translate, change, tagLists),
        plain(translate('reportEvents.taxAmount'), showBoth(change.oldTaxAmount || undefined, change.taxAmount, showTax)),
        plain(translate('reportEvents.taxRate'), showBoth(change.oldTaxRate, change.taxRate)),
        quoted(translate('iou.expense'), showBoth(change.oldBillable, change.billable, nameValue)),
        quoted(translate('iou.expense'), showBoth(change.oldReimbursable, change.reimbursable, nameValue)),
        plain(translate('iou.attendees'), showBoth(change.oldAttendees, change.newAttendees, getAttendeesListDisplayString)),
    ].filter(({values: [oldValue, newValue]}) => oldValue !== newValue);
}

/** The text in a language of the caller's choice, with the tag lists that it has at hand. */
export function getForReportActionTemp({
    translate,
    reportAction,
    policyTags,
    movedFromReport,
    movedToReport,
}: Omit<ModifiedExpense, 'policyID'> & {translate: Translate; policyTags: Maybe<PolicyTagLists>}): string {
    if (reportAction?.actionName !== CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE) {
        return '';
    }
    // A missing message is read as an empty change, so the property reads below can't fail on it.
    const change = getOriginalMessageOfType(reportAction, reportAction.actionName) ?? {};
    // Reports given by the caller win over those looked up by the IDs in the message. A move takes
    // the whole text: other changes in the same action are not listed beside it.
    const move = getMovedFromOrToReportMessage(
        translate,
        movedFromReport ?? getReport(change.movedFromReport),
        movedToReport ?? getReport(change.movedToReportID),
    );
    if (move) {
        return move;
    }
    // This form needs a new amount and a new merchant that matches the distance pattern. If either
    // is lacking, merchant and amount go into the list below like other fields.
    if (change.amount !== undefined && change.merchant && CONST.REGEX.DISTANCE_MERCHANT.test(change.merchant)) {
        // An old amount that came out empty is replaced by a formatted zero further down, since
        // the sentence for an updated distance takes an old amount as well.
        const [oldAmount, newAmount] = showAmounts(change);
        return getForDistanceRequest(
            translate,
            change.merchant,
            change.oldMerchant ?? '',
            newAmount,
            oldAmount || convertToDisplayString(0, change.oldCurrency ?? change.currency),
        );
    }
    // These three lists are filled by buildMessageFragmentForValue, which returns nothing and
    // appends each field to one of them. They must be complete before the clauses are built.
    const set: string[] = [];
    const removed: string[] = [];
    const changed: string[] = [];
    for (const {name, values, isInQuotes, isOwnName} of listFieldChanges(translate, change, policyTags)) {
        // The pair holds the old value first, but the parameters take the new one first. Both are
        // strings, so the compiler wouldn't notice a swap, and "set" would turn into "removed".
        buildMessageFragmentForValue(translate, values[1], values[0], name, isInQuotes, set, removed, changed, !isOwnName);
    }
    const clauses = [
        getMessageLine(translate('reportEvents.changed'), changed),
        getMessageLine(translate('reportEvents.set'), set),
        getMessageLine(translate('reportEvents.removed'), removed),
    ];
    // With no visible difference the clauses are all empty, and the general text stands in.
    return joinClauses(clauses) || translate('iou.changedTheExpense');
}

/** What was changed about an expense, as plain text. */
export function getForReportAction({policyID, ...expense}: ModifiedExpense): string {
    // The policyID is split off because it only serves to look up the tag lists here; the rest is
    // handed on as it came.
    return getForReportActionTemp({...expense, translate: translateLocal, policyTags: getPolicyTags(policyID)});
}
