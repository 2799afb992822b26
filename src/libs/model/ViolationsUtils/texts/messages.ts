/** Messages about violations are HTML, since one of them holds a link. What people have named is escaped here. */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {endSentence, joinTexts} from '@/common/joinTexts';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getTagLists} from '@/libs/model/PolicyUtils/facts/tags';
import {localizeMoney} from '@/libs/text/CurrencyUtils';
import {getReceiptErrorKey, isReceiptError} from '@/libs/text/ErrorUtils';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, PolicyTagLists, ReportAction, Transaction, TransactionViolation, TransactionViolations} from '@/types';

const {VIOLATIONS} = CONST;

/**
 * An undefined name stays undefined rather than becoming an empty text, so the translation can
 * tell that there is no name.
 */
const escapeName = (name: string | undefined) => (name === undefined ? undefined : Str.safeEscape(name));

/** A message may end with a tag. The full stop goes by its text. */
export function endMessage(html: string): string {
    // Punctuation is judged on the text without tags, and only what endSentence adds beyond that
    // text is put after the HTML. A message whose text is "See here", with "here" in a link, gets
    // its full stop behind the closing tag. If the text is already ended, the slice is empty and
    // the HTML stays as it was.
    const text = Parser.htmlToText(html);
    return html + endSentence(text).slice(text.length);
}

export function getTagViolationMessagesForMultiLevelTags(
    tagName: string | undefined,
    errorIndexes: readonly number[],
    tagLists: Maybe<PolicyTagLists>,
    translate: Translate,
): string {
    const lists = getTagLists(tagLists);
    // Indexes count into the lists in the order of getTagLists. With indexes [0, 2] there are two
    // messages, named by the first and third list. Without indexes or lists there is one message,
    // for tagName, which may be undefined.
    const names = errorIndexes.length > 0 && lists.length > 0 ? errorIndexes.map((index) => lists[index]?.name) : [tagName];
    // The reduce has no initial value, which is fine because names holds at least one entry. Each
    // message but the last is closed as a sentence before the next is joined to it.
    return names
        .map((name) => translate('violations.someTagLevelsRequired', {tagName: escapeName(name && getCleanedTagName(name))}))
        .reduce((joined, message) => joinTexts(endSentence(joined), message));
}

/**
 * Turns one violation into HTML. Whatever comes from the violation's data as free text has to be
 * escaped before it goes into a translation, since the result is not escaped again later; numbers
 * and flags go in as they are.
 */
export function getViolationTranslation(
    violation: TransactionViolation,
    translate: Translate,
    canEdit = true,
    tagLists?: Maybe<PolicyTagLists>,
    companyCardPageURL?: string,
): string {
    const {name} = violation;
    const data = violation.data ?? {};
    // Prepared once for the cases that name a limit. It starts from an empty text if the violation
    // has none.
    const formattedLimit = Str.safeEscape(localizeMoney(data.formattedLimit ?? ''));
    switch (name) {
        case VIOLATIONS.ALL_TAG_LEVELS_REQUIRED:
        case VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE:
        case VIOLATIONS.BILLABLE_EXPENSE:
        case VIOLATIONS.CATEGORY_OUT_OF_POLICY:
        case VIOLATIONS.COMPANY_CARD_REQUIRED:
        case VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY:
        case VIOLATIONS.DUPLICATED_TRANSACTION:
        case VIOLATIONS.FIELD_REQUIRED:
        case VIOLATIONS.FUTURE_DATE:
        case VIOLATIONS.HOLD:
        case VIOLATIONS.MISSING_CATEGORY:
        case VIOLATIONS.MISSING_COMMENT:
        case VIOLATIONS.MODIFIED_DATE:
        case VIOLATIONS.NON_CORVANA_EXPENSE:
        case VIOLATIONS.RECEIPT_GENERATED_WITH_AI:
        case VIOLATIONS.RECEIPT_NOT_LUMIREADED:
        case VIOLATIONS.TAX_AMOUNT_CHANGED:
        case VIOLATIONS.TAX_RATE_CHANGED:
        case VIOLATIONS.TAX_REQUIRED:
            // These names double as translation keys and need no data. A violation may join this
            // group only if its translation takes no parameters.
            return translate(`violations.${name}`);
        case VIOLATIONS.CASH_EXPENSE_WITH_NO_RECEIPT:
        case VIOLATIONS.OVER_AUTO_APPROVAL_LIMIT:
        case VIOLATIONS.OVER_CATEGORY_LIMIT:
        case VIOLATIONS.OVER_LIMIT:
        case VIOLATIONS.OVER_LIMIT_ATTENDEE:
        case VIOLATIONS.OVER_TRIP_LIMIT:
        case VIOLATIONS.PER_DAY_LIMIT:
            return translate(`violations.${name}`, {formattedLimit});
        case VIOLATIONS.MISSING_TAG:
        case VIOLATIONS.TAG_OUT_OF_POLICY:
            // Cleaning comes before escaping, so that the escaped text is what reaches the
            // message. A missing tagName stays undefined all the way.
            return translate(`violations.${name}`, {tagName: escapeName(data.tagName && getCleanedTagName(data.tagName))});
        case VIOLATIONS.SOME_TAG_LEVELS_REQUIRED:
            return getTagViolationMessagesForMultiLevelTags(data.tagName, data.errorIndexes ?? [], tagLists, translate);
        case VIOLATIONS.CONVERSION_SURCHARGE:
            return translate('violations.conversionSurcharge', {surcharge: data.surcharge ?? 0});
        case VIOLATIONS.INVOICE_MARKUP:
            return translate('violations.invoiceMarkup', {invoiceMarkup: data.invoiceMarkup ?? 0});
        case VIOLATIONS.MAX_AGE:
            return translate('violations.maxAge', {maxAge: data.maxAge ?? 0});
        case VIOLATIONS.MODIFIED_AMOUNT:
            return translate('violations.modifiedAmount', {type: data.type, displayPercentVariance: data.displayPercentVariance});
        case VIOLATIONS.RECEIPT_REQUIRED:
            // The stored category is decoded first and escaped last; the other order could bring
            // back characters that escaping had replaced.
            return translate('violations.receiptRequired', {formattedLimit, category: Str.safeEscape(getDecodedCategoryName(data.category ?? ''))});
        case VIOLATIONS.CUSTOM_RULES:
            return translate('violations.customRules', {message: Str.safeEscape(data.message ?? '')});
        case VIOLATIONS.LUMIREAD_FAILED:
            // The one case that uses canEdit.
            return translate('violations.lumireadFailed', {canEdit});
        case VIOLATIONS.TAX_OUT_OF_POLICY:
            return translate('violations.taxOutOfPolicy', {taxName: escapeName(data.taxName)});
        case VIOLATIONS.PROHIBITED_EXPENSE:
            // The rule may be a single value or a list. Wrapping and flattening makes a list of
            // both: "a" becomes ["a"], ["a", "b"] stays as it is, and a missing rule gives an
            // empty list.
            return translate('violations.prohibitedExpense', {
                prohibitedExpenseTypes: [data.prohibitedExpenseRule ?? []].flat().map((rule) => Str.safeEscape(rule)),
            });
        case VIOLATIONS.RTER: {
            // Absent flags count as false, while member and rterType may stay undefined.
            const {brokenBankConnection = false, isAdmin = false, isTransactionOlderThan7Days = false, member, rterType} = data;
            return translate('violations.rter', {
                brokenBankConnection,
                isAdmin,
                isTransactionOlderThan7Days,
                member: escapeName(member),
                rterType,
                companyCardPageURL,
            });
        }
        default:
            // The server may know violations that this version of the app does not.
            return Str.safeEscape(name ?? '');
    }
}

/** Plain texts, each once. */
export function extractErrorMessages(errors: Transaction['errors'], actions: ReadonlyArray<Pick<ReportAction, 'errors'>>, translate: Translate): string[] {
    // Errors are merged by key, and later ones win: if the transaction and an action both have an
    // error under the key "1", only the action's is kept. Missing errors are skipped by
    // Object.assign.
    const merged: Record<string, unknown> = Object.assign({}, errors, ...actions.map((action) => action.errors));
    // An error may be a text, a receipt error or a record of texts. The receipt error has to be
    // recognised first, because as an object it could otherwise pass for a record and have its
    // fields read as messages.
    const messages = Object.values(merged).flatMap((error) => {
        if (isReceiptError(error)) {
            return [translate(getReceiptErrorKey(error))];
        }
        return isRecord(error) ? Object.values(error) : [error];
    });
    // Drops null, empty texts and whatever else cannot be shown.
    const texts = messages.filter((message): message is string => typeof message === 'string' && !!message);
    // Translating comes before the Set removes repeats, so a key and the ready text it stands for
    // end up as one message.
    return [...new Set(texts.map((text) => (isPlainTranslationKey(text) ? translate(text) : text)))];
}

/** All that is wrong with an expense, in one line. */
export function getRBRMessages(
    transaction: Transaction,
    violations: TransactionViolations,
    translate: Translate,
    missingFieldError?: string,
    actions: ReadonlyArray<Pick<ReportAction, 'errors'>> = [],
    tagLists?: Maybe<PolicyTagLists>,
    companyCardPageURL?: string,
): string {
    // These are still plain texts. A missing field's error comes after the stored ones.
    const errors = [...extractErrorMessages(transaction.errors, actions, translate), ...(missingFieldError ? [endSentence(missingFieldError)] : [])];
    const sentences = violations
        .map((violation) => getViolationTranslation(violation, translate, true, tagLists, companyCardPageURL))
        .filter(Boolean)
        .map(endMessage);
    // Errors are escaped here because they are plain text. The sentences are HTML already, and
    // escaping them again would show their tags to the reader.
    return joinTexts(...errors.map((error) => Str.safeEscape(error)), ...sentences);
}
