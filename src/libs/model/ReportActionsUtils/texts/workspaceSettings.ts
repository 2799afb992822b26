/*
 * Builds the sentences about changed workspace settings, such as limits, approval modes, reporting
 * frequency, currency and connections. The usual path is to read the old and new value from the
 * change data, check both with one of the change helpers, and fill in a translation. A helper
 * returns `undefined` if either side has the wrong type, and the message then falls back to the
 * text stored with the action. The two connection messages differ: they give an empty string
 * instead. Values from the server are checked before use because their types aren't certain.
 */
import {CONST} from '@/CONST';
import {IntlStore, type Translate} from '@/languages';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {toLocaleOrdinal} from '@/libs/text/LocaleDigitUtils';
import {translateLocal, writeInSentence} from '@/libs/text/Localize';
import type {Maybe, ReportAction, ValueOf} from '@/types';
import {getOriginalMessageOfType} from '../facts/accessors';
import {getPolicyChange} from '../facts/policyChange';
import {getReportActionText, getTextFromHtml} from '../relations/plainText';
import {nameValue} from './fieldNames';

type Action = Maybe<ReportAction>;

const {POLICY_CHANGE_LOG} = CONST.REPORT.ACTIONS.TYPE;
const {APPROVAL_MODE_TRANSLATION_KEYS, AUTO_REPORTING_FREQUENCIES, AUTO_REPORTING_OFFSET, COLLECTION_KEYS, EXPENSE_REPORT_RULES} = CONST.POLICY;

/** A change between two texts. Nothing when the server sent something else. */
function textChange(oldValue: unknown, newValue: unknown) {
    // Types are checked, not truthiness, so a change from or to an empty string counts as a
    // change.
    return typeof oldValue === 'string' && typeof newValue === 'string' ? {oldValue, newValue} : undefined;
}

/**
 * For values that have a wording of their own. The check runs on the raw values, so `nameValue` is
 * never called with anything but a string.
 */
function wordChange(oldValue: unknown, newValue: unknown) {
    const change = textChange(oldValue, newValue);
    return change && {oldValue: nameValue(change.oldValue), newValue: nameValue(change.newValue)};
}

function amountChange(oldAmount: unknown, newAmount: unknown, currency: string | undefined) {
    // A limit that is off has a value of its own, which is no amount.
    const show = (amount: number) => (amount === CONST.DISABLED_MAX_EXPENSE_VALUE ? nameValue(String(amount)) : convertToDisplayString(amount, currency));
    // Amounts of 0 pass, as only the type is tested. The value for a limit that is off is compared
    // before formatting, so switching a limit on gives its word as the old value and money as the
    // new one.
    return typeof oldAmount === 'number' && typeof newAmount === 'number' ? {oldValue: show(oldAmount), newValue: show(newAmount)} : undefined;
}

/** A table is asked with what the server sent, which may be anything. */
function lookUp<Value>(table: Readonly<Record<string, Value>>, key: unknown): Value | undefined {
    // `Object.hasOwn` is needed because a plain object also answers to inherited names:
    // "constructor" would otherwise find a function instead of `undefined`.
    return typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;
}

export function getPolicyChangeLogDefaultBillableMessage(action: Action): string {
    const {oldDefaultBillable, newDefaultBillable} = getPolicyChange(action);
    // Either side missing makes the whole change `undefined`, so the sentence never appears with
    // only one of its values.
    const change = wordChange(oldDefaultBillable, newDefaultBillable);
    return change ? translateLocal('workspaceActions.updateDefaultBillable', change) : getReportActionText(action);
}

export function getPolicyChangeLogDefaultReimbursableMessage(action: Action): string {
    const {oldDefaultReimbursable, newDefaultReimbursable} = getPolicyChange(action);
    const change = wordChange(oldDefaultReimbursable, newDefaultReimbursable);
    return change ? translateLocal('workspaceActions.updateDefaultReimbursable', change) : getReportActionText(action);
}

export function getPolicyChangeLogMaxExpenseAmountMessage(action: Action): string {
    const {oldMaxExpenseAmount, newMaxExpenseAmount, currency} = getPolicyChange(action);
    const change = amountChange(oldMaxExpenseAmount, newMaxExpenseAmount, currency);
    return change ? translateLocal('workspaceActions.updateMaxExpenseAmount', change) : getReportActionText(action);
}

export function getPolicyChangeLogMaxExpenseAmountNoReceiptMessage(action: Action): string {
    const {oldMaxExpenseAmountNoReceipt, newMaxExpenseAmountNoReceipt, currency} = getPolicyChange(action);
    const change = amountChange(oldMaxExpenseAmountNoReceipt, newMaxExpenseAmountNoReceipt, currency);
    return change ? translateLocal('workspaceActions.updateMaxExpenseAmountNoReceipt', change) : getReportActionText(action);
}

export function getUpdatedManualApprovalThresholdMessage(action: Action): string {
    const {oldLimit, newLimit, currency} = getPolicyChange(action);
    const change = amountChange(oldLimit, newLimit, currency);
    // `amountChange` names its results `oldValue` and `newValue`, while this translation expects
    // limits, so the pair can't be passed on as it is in the two messages above.
    return change
        ? translateLocal('workspaceActions.updatedManualApprovalThreshold', {oldLimit: change.oldValue, newLimit: change.newValue})
        : getReportActionText(action);
}

export function getUpdatedAuditRateMessage(action: Action): string {
    const {oldAuditRate, newAuditRate} = getPolicyChange(action);
    // A rate of 0 is a number like any other, so testing truthiness here would wrongly send such a
    // change to the stored text.
    return typeof oldAuditRate === 'number' && typeof newAuditRate === 'number'
        ? translateLocal('workspaceActions.updatedAuditRate', {oldAuditRate, newAuditRate})
        : getReportActionText(action);
}

/** Descriptions are stored as markup and quoted as text. */
export function getWorkspaceDescriptionUpdatedMessage(action: Action): string {
    const {oldDescription, newDescription} = getPolicyChange(action);
    // Clearing has to be recognised first and needs an exact empty string. A missing new
    // description isn't taken for a cleared one and ends in the stored text.
    if (oldDescription && newDescription === '') {
        return translateLocal('reportEvents.workspace.clearedDescription');
    }
    // The old description may be empty here, which covers a first description, but the new one may
    // not. From "" to "Travel" gives a sentence; from "" to "" gives the stored text.
    return typeof oldDescription === 'string' && newDescription
        ? translateLocal('workspaceActions.updateWorkspaceDescription', {
              newDescription: getTextFromHtml(newDescription),
              oldDescription: getTextFromHtml(oldDescription),
          })
        : getReportActionText(action);
}

export function getWorkspaceReimbursementUpdateMessage(action: Action): string {
    const enabled = getOriginalMessageOfType(action, POLICY_CHANGE_LOG.UPDATE_REIMBURSEMENT_ENABLED)?.enabled;
    // `false` is a valid answer and means switched off, hence the test for a boolean. The message
    // about features below does the same.
    return typeof enabled === 'boolean' ? translateLocal('workspaceActions.updateReimbursementEnabled', {enabled}) : getReportActionText(action);
}

export function getWorkspaceCurrencyUpdateMessage(action: Action): string {
    const {oldCurrency, newCurrency} = getPolicyChange(action);
    // Only the new currency is required; the old one is handed over even if it is missing.
    return newCurrency ? translateLocal('reportEvents.workspace.changedCurrency', newCurrency, oldCurrency) : getReportActionText(action);
}

export function getWorkspaceFeatureEnabledMessage(action: Action): string {
    const {enabled, featureName} = getPolicyChange(action);
    return typeof enabled === 'boolean' && featureName
        ? translateLocal('workspaceActions.updatedFeatureEnabled', {enabled, featureName})
        : getReportActionText(action);
}

/** The log may name a system as the app does inside, or as people know it. */
const nameConnection = (name: string) => ({connectionName: lookUp(CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY, name) ?? name});

export function getAddedConnectionMessage(action: Action): string {
    const name = getOriginalMessageOfType(action, POLICY_CHANGE_LOG.ADD_INTEGRATION)?.connectionName;
    // Without a name the result is empty, not the stored text, so a caller can tell that there is
    // nothing to show. The removal below keeps to this too.
    return name ? translateLocal('report.actions.type.addedConnection', nameConnection(name)) : '';
}

export function getRemovedConnectionMessage(action: Action): string {
    const name = getOriginalMessageOfType(action, POLICY_CHANGE_LOG.DELETE_INTEGRATION)?.connectionName;
    return name ? translateLocal('report.actions.type.removedConnection', nameConnection(name)) : '';
}

/**
 * The names are made anew at each call, so they follow the language in use. A caller may pass its
 * own `translate`, while the messages here rely on the default. Note that `IMMEDIATE` is shown
 * with the text for daily, and `INSTANT` has a separate one.
 */
export function getAutoReportingFrequencyDisplayNames(translate: Translate = translateLocal): Record<ValueOf<typeof AUTO_REPORTING_FREQUENCIES>, string> {
    return {
        [AUTO_REPORTING_FREQUENCIES.MONTHLY]: translate('workflowsPage.frequencies.monthly'),
        [AUTO_REPORTING_FREQUENCIES.IMMEDIATE]: translate('workflowsPage.frequencies.daily'),
        [AUTO_REPORTING_FREQUENCIES.WEEKLY]: translate('workflowsPage.frequencies.weekly'),
        [AUTO_REPORTING_FREQUENCIES.SEMI_MONTHLY]: translate('workflowsPage.frequencies.twiceAMonth'),
        [AUTO_REPORTING_FREQUENCIES.TRIP]: translate('workflowsPage.frequencies.byTrip'),
        [AUTO_REPORTING_FREQUENCIES.MANUAL]: translate('workflowsPage.frequencies.manually'),
        [AUTO_REPORTING_FREQUENCIES.INSTANT]: translate('workflowsPage.frequencies.instant'),
    };
}

export function getWorkspaceFrequencyUpdateMessage(action: Action): string {
    const change = getPolicyChange(action);
    const names = getAutoReportingFrequencyDisplayNames();
    // An unknown or missing frequency becomes an empty text, and the test below then gives up the
    // sentence unless both are named.
    const oldFrequency = writeInSentence(lookUp(names, change.oldFrequency) ?? '');
    const newFrequency = writeInSentence(lookUp(names, change.newFrequency) ?? '');
    return oldFrequency && newFrequency
        ? translateLocal('workspaceActions.updatedWorkspaceFrequencyAction', {oldFrequency, newFrequency})
        : getReportActionText(action);
}

function nameApprovalMode(mode: unknown): string | undefined {
    // An unknown mode gives `undefined`, which makes `textChange` in `describeFieldUpdate` reject
    // the pair.
    const key = lookUp(APPROVAL_MODE_TRANSLATION_KEYS, mode);
    return key && translateLocal(`workspaceApprovalModes.${key}`);
}

function nameDayOfMonth(offset: unknown): string | undefined {
    if (typeof offset === 'number') {
        // A number is a day of the month, written as an ordinal in the current language, or in the
        // default one while the store has none.
        return toLocaleOrdinal(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, offset);
    }
    switch (offset) {
        case AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH:
            return translateLocal('workflowsPage.frequencies.lastDayOfMonth');
        case AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH:
            return translateLocal('workflowsPage.frequencies.lastBusinessDayOfMonth');
        default:
            // The two results differ on purpose for `textChange`: an empty string passes its test
            // and `undefined` doesn't. An unknown string changed to 15 thus still gets a sentence
            // with a blank old day, while `null` changed to 15 leads to the stored text.
            return typeof offset === 'string' ? '' : undefined;
    }
}

function describeFieldUpdate(action: Action): string | undefined {
    const {updatedField, oldValue, newValue} = getPolicyChange(action);
    // `updatedField` decides how the two values are to be read, so a newly supported field needs a
    // case here. Until then its entries show the stored text.
    switch (updatedField) {
        case COLLECTION_KEYS.APPROVAL_MODE: {
            // The modes are named first and checked afterwards, so one check covers both a value
            // of the wrong type and a mode without a name.
            const modes = textChange(nameApprovalMode(oldValue), nameApprovalMode(newValue));
            return modes && translateLocal('workspaceActions.updateApprovalMode', {...modes, fieldName: updatedField});
        }
        case EXPENSE_REPORT_RULES.PREVENT_SELF_APPROVAL: {
            const answers = wordChange(oldValue, newValue);
            return answers && translateLocal('workspaceActions.preventSelfApproval', answers);
        }
        case EXPENSE_REPORT_RULES.MAX_EXPENSE_AGE: {
            const days = wordChange(oldValue, newValue);
            return days && translateLocal('workspaceActions.updateMaxExpenseAge', days);
        }
        case COLLECTION_KEYS.AUTOREPORTING_OFFSET: {
            // Days are checked after naming too. The raw offsets may be numbers, which
            // `textChange` would reject.
            const days = textChange(nameDayOfMonth(oldValue), nameDayOfMonth(newValue));
            return days && translateLocal('workspaceActions.updateMonthlyOffset', days);
        }
        default:
            return undefined;
    }
}

export function getWorkspaceUpdateFieldMessage(action: Action): string {
    // The branches above give `undefined` when they can't describe the change, and that is all
    // `??` reacts to. A new branch that returned an empty string would suppress the stored text.
    return describeFieldUpdate(action) ?? getReportActionText(action);
}
