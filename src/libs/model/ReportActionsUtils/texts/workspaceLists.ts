/*
 * Builds the sentences for workspace log entries about custom units, rates, report fields, tags,
 * taxes and categories. Each exported `get...Message` is a describer wrapped by `orStoredText`,
 * which hands it the change data and the action's name. A describer returns something falsy when a
 * field it needs is absent or of the wrong type. Then `describeManyChanges` tries a sentence with
 * a count, and the text stored with the action comes last. Giving up early is therefore how a
 * describer passes the entry on to the next source.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '@/languages/types';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {formatRequireReceiptsOverText} from '@/libs/model/CategoryUtils/texts/settings';
import {getReportFieldTypeTranslationKey} from '@/libs/model/PolicyUtils/facts/reportFields';
import {convertToDisplayString, localizeMoney} from '@/libs/text/CurrencyUtils';
import {translateLocal, writeInSentence} from '@/libs/text/Localize';
import type {Maybe, OriginalMessagePolicyChangeLog, ReportAction} from '@/types';
import {getPolicyChange} from '../facts/policyChange';
import {getReportActionText} from '../relations/plainText';
import {nameField, nameUnit, nameValue} from './fieldNames';

const {POLICY_CHANGE_LOG} = CONST.REPORT.ACTIONS.TYPE;

/**
 * Decides which plural wording a kind of entry gets; three kinds of tag update share one. A kind
 * that isn't listed gets no counted sentence here. `DELETE_MULTIPLE_TAGS` is such a kind, because
 * `getWorkspaceTagUpdateMessage` words its count itself and names the tag list along with it.
 */
const MANY_CHANGES: ReadonlyMap<string, keyof TranslationTable['reportEvents']['workspace']['many']> = new Map([
    [POLICY_CHANGE_LOG.ADD_CATEGORY, 'addedCategories'],
    [POLICY_CHANGE_LOG.UPDATE_CATEGORY, 'changedCategories'],
    [POLICY_CHANGE_LOG.DELETE_CATEGORY, 'removedCategories'],
    [POLICY_CHANGE_LOG.ADD_CUSTOM_UNIT_RATE, 'addedRates'],
    [POLICY_CHANGE_LOG.UPDATE_CUSTOM_UNIT_RATE, 'changedRates'],
    [POLICY_CHANGE_LOG.DELETE_CUSTOM_UNIT_RATE, 'removedRates'],
    [POLICY_CHANGE_LOG.ADD_TAG, 'addedTags'],
    [POLICY_CHANGE_LOG.UPDATE_TAG, 'changedTags'],
    [POLICY_CHANGE_LOG.UPDATE_TAG_ENABLED, 'changedTags'],
    [POLICY_CHANGE_LOG.UPDATE_TAG_NAME, 'changedTags'],
    [POLICY_CHANGE_LOG.UPDATE_EMPLOYEE, 'changedMembers'],
]);

/** An entry for many changes of a kind, as after an import, has their number in place of the details. */
export function describeManyChanges(action: Maybe<ReportAction>): string {
    const key = MANY_CHANGES.get(action?.actionName ?? '');
    const {count} = getPolicyChange(action);
    // Both a listed kind and a truthy count are needed, otherwise the empty result lets
    // `orStoredText` go on to the stored text. An `ADD_TAG` entry with the count "12" is worded by
    // `addedTags` with the number 12, as `Number` takes the count as a text or a number.
    return key && count ? translateLocal(`reportEvents.workspace.many.${key}`, Number(count)) : '';
}

/** Makes the text of an entry of the log. Where `describe` misses a field and gives nothing, the server's text stands in. */
function orStoredText(describe: (change: OriginalMessagePolicyChangeLog, actionName: string | undefined) => Maybe<string | false>) {
    // The `||` matters: `undefined`, `false` and an empty string all mean that the describer has
    // nothing to say, and `??` would let the last two through as the answer. Details win over the
    // count when an entry has both.
    return (action: Maybe<ReportAction>): string =>
        describe(getPolicyChange(action), action?.actionName) || describeManyChanges(action) || getReportActionText(action);
}

/**
 * Other types become `undefined` rather than being turned into a string, so a stray flag or object
 * is never quoted in a sentence.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);
/**
 * `toFixed` rounds but returns a padded string, and `Number` drops the padding: 33.3333 becomes
 * 33.33, while 50 stays 50 instead of "50.00".
 */
const toTwoDecimals = (value: number) => Number(value.toFixed(2));

export const getWorkspaceCustomUnitUpdatedMessage = orStoredText(({customUnitName, updatedField, oldValue, newValue}) => {
    // The new value of this flag is a boolean, so it must be taken here. The general sentence
    // below accepts only strings and would leave the entry to the stored text.
    if (customUnitName === 'Distance' && updatedField === 'taxEnabled' && typeof newValue === 'boolean') {
        return translateLocal('workspaceActions.updateCustomUnitTaxEnabled', {newValue});
    }
    // The names must be non-empty, but the values need only be strings. A change from or to an
    // empty value therefore still gets its sentence.
    const isComplete = !!customUnitName && !!updatedField && typeof oldValue === 'string' && typeof newValue === 'string';
    return (
        isComplete &&
        translateLocal('workspaceActions.updateCustomUnit', {
            customUnitName: nameUnit(customUnitName),
            newValue: nameValue(newValue),
            oldValue: nameValue(oldValue),
            updatedField: nameField(updatedField),
        })
    );
});

/**
 * The cases are ordered by what they need. Both tax sentences do with the rate's name, while the
 * later ones also name the unit. Moving the check of `customUnitName` to the top would send tax
 * entries without a unit to the stored text.
 */
export const getWorkspaceCustomUnitRateUpdatedMessage = orStoredText((change) => {
    const {customUnitName, customUnitRateName, updatedField, oldValue, newValue, oldTaxPercentage, newTaxPercentage} = change;
    if (!customUnitRateName) {
        return undefined;
    }
    // The new percentage is required along with the new ID. The old ID and percentage may be
    // missing, as when the rate had no tax before, and then go in as `undefined`.
    if (updatedField === 'taxRateExternalID' && typeof newValue === 'string' && newTaxPercentage) {
        return translateLocal('workspaceActions.updatedCustomUnitTaxRateExternalID', {
            customUnitRateName,
            newValue,
            newTaxPercentage,
            oldTaxPercentage,
            oldValue: asText(oldValue),
        });
    }
    // The type is checked instead of truthiness, so a change to 0 is told as well. An old value
    // that isn't a number is left `undefined`, not shown as 0.
    if (updatedField === 'taxClaimablePercentage' && typeof newValue === 'number') {
        return translateLocal('workspaceActions.updatedCustomUnitTaxClaimablePercentage', {
            customUnitRateName,
            newValue: toTwoDecimals(newValue),
            oldValue: typeof oldValue === 'number' ? toTwoDecimals(oldValue) : undefined,
        });
    }
    if (!customUnitName) {
        return undefined;
    }
    const rate = {customUnitName: nameUnit(customUnitName), customUnitRateName};
    // Rates arrive as strings here and `localizeMoney` takes them as such. A rate sent as a number
    // matches no case below either and ends in the stored text.
    if (updatedField === 'rate' && typeof oldValue === 'string' && typeof newValue === 'string') {
        return translateLocal('workspaceActions.updatedCustomUnitRate', {
            ...rate,
            updatedField: nameField(updatedField),
            oldValue: localizeMoney(oldValue),
            newValue: localizeMoney(newValue),
        });
    }
    if (updatedField === 'index' && typeof newValue === 'number') {
        // A missing old position gives `NaN`, which `||` turns into `undefined` so that it can't
        // reach the sentence. An old "2" becomes 2; an old 0 or `null` also becomes `undefined`.
        return translateLocal('workspaceActions.updatedCustomUnitRateIndex', {...rate, oldValue: Number(oldValue) || undefined, newValue});
    }
    // Either value may rightly be `false`, so only their types are tested. If the test fails, the
    // `false` returned below makes `orStoredText` move on.
    const isToggled = updatedField === 'enabled' && typeof oldValue === 'boolean' && typeof newValue === 'boolean';
    return isToggled && translateLocal('workspaceActions.updatedCustomUnitRateEnabled', {...rate, oldValue, newValue});
});

export const getWorkspaceCustomUnitRateAddedOrDeletedMessage = orStoredText(({customUnitName, rateName}, actionName) => {
    // Any action name but the adding one gets the wording for a removal, so this message fits only
    // those two kinds of entry.
    const key = actionName === POLICY_CHANGE_LOG.ADD_CUSTOM_UNIT_RATE ? 'reportEvents.workspace.addedRate' : 'reportEvents.workspace.removedRate';
    return customUnitName && rateName && translateLocal(key, {customUnitName: nameUnit(customUnitName), rateName});
});

function nameFieldType(fieldType: string): string {
    // A type without a translation is shown by its raw name, so the sentence still says what kind
    // of field it was.
    const key = getReportFieldTypeTranslationKey(fieldType);
    return writeInSentence(key ? translateLocal(key) : fieldType);
}

/**
 * The translation takes its arguments by position: the type comes first and the field's name
 * second, here and in the deletion below.
 */
export const getWorkspaceReportFieldAddMessage = orStoredText(
    ({fieldName, fieldType}) => fieldName && fieldType && translateLocal('workspaceActions.addedReportField', nameFieldType(fieldType), fieldName),
);

export const getWorkspaceReportFieldDeleteMessage = orStoredText(
    ({fieldName, fieldType}) => fieldName && fieldType && translateLocal('workspaceActions.deleteReportField', nameFieldType(fieldType), fieldName),
);

export const getWorkspaceReportFieldUpdateMessage = orStoredText(
    ({updateType, fieldName, defaultValue, optionName, optionEnabled, allEnabled, toggledOptionsCount}) => {
        // A default value belongs to the whole field and comes without an option, so this case has
        // to precede the check that demands `optionName`.
        if (updateType === 'updatedDefaultValue') {
            // An empty `defaultValue` gives no sentence here and leads to the stored text.
            return fieldName && defaultValue && translateLocal('workspaceActions.updateReportFieldDefaultValue', {fieldName, defaultValue});
        }
        if (!fieldName || !optionName) {
            return undefined;
        }
        const option = {fieldName, optionName};
        switch (updateType) {
            case 'addedOption':
                return translateLocal('workspaceActions.addedReportFieldOption', option);
            case 'changedOptionDisabled':
                // The flag tells which way the option went, and a missing flag counts as disabled.
                // The same holds for `allEnabled` below.
                return translateLocal('workspaceActions.updateReportFieldOptionDisabled', {...option, optionEnabled: !!optionEnabled});
            case 'updatedAllDisabled':
                return translateLocal('workspaceActions.updateReportFieldAllOptionsDisabled', {...option, allEnabled: !!allEnabled, toggledOptionsCount});
            case 'removedOption':
                return translateLocal('workspaceActions.removedReportFieldOption', option);
            default:
                return undefined;
        }
    },
);

export const getWorkspaceTagUpdateMessage = orStoredText(
    ({tagListName, tagName, enabled, count, oldName, newName, oldValue, newValue, updatedField}, actionName) => {
        // Every sentence below names the tag list, so without it there is no point in looking at
        // the kind of entry.
        if (!tagListName) {
            return undefined;
        }
        switch (actionName) {
            case POLICY_CHANGE_LOG.ADD_TAG:
                return tagName && translateLocal('workspaceActions.addTag', {tagListName, tagName});
            case POLICY_CHANGE_LOG.DELETE_TAG:
                return tagName && translateLocal('workspaceActions.deleteTag', {tagListName, tagName});
            case POLICY_CHANGE_LOG.DELETE_MULTIPLE_TAGS:
                // The count may be a string, and "3" goes in as the number 3. A missing count
                // leaves the entry to the stored text.
                return count && translateLocal('workspaceActions.deleteMultipleTags', {count: Number(count), tagListName});
            case POLICY_CHANGE_LOG.UPDATE_TAG_ENABLED:
                return tagName && translateLocal('workspaceActions.updateTagEnabled', {tagListName, tagName, enabled: !!enabled});
            case POLICY_CHANGE_LOG.UPDATE_TAG_NAME:
                // Both names are required here, whereas `getTagListNameUpdatedMessage` does with
                // the new one.
                return newName && oldName && translateLocal('workspaceActions.updateTagName', {tagListName, newName, oldName});
            case POLICY_CHANGE_LOG.UPDATE_TAG: {
                // A missing or `null` old value stands in as an empty string, so a field filled
                // for the first time passes. With no old value and a new "4100" the sentence gets
                // `undefined` and "4100". A number on either side fails the test.
                const areTexts = typeof (oldValue ?? '') === 'string' && typeof newValue === 'string';
                return (
                    areTexts &&
                    tagName &&
                    updatedField &&
                    translateLocal('workspaceActions.updateTag', {
                        tagListName,
                        tagName,
                        updatedField: nameField(updatedField),
                        oldValue: asText(oldValue),
                        newValue,
                    })
                );
            }
            default:
                return undefined;
        }
    },
);

/**
 * The old name may be missing and is passed on as it is, because only the new one is needed to
 * tell of the change.
 */
export const getTagListNameUpdatedMessage = orStoredText(
    ({oldName, newName}) => newName && translateLocal('reportEvents.workspace.renamedTagList', {newName, oldName}),
);

/** Flags may come as texts. */
function asTaxValue(value: OriginalMessagePolicyChangeLog['oldValue'], updatedField: string | undefined): string | boolean | undefined {
    // The field's name is part of the test, so "true" becomes a boolean for `enabled` but stays
    // text when it is, say, a tax's new name. Beyond that, the number 8 becomes "8", `null`
    // becomes `undefined`, and strings and booleans pass unchanged.
    const isFlag = updatedField === 'enabled' && (value === 'true' || value === 'false');
    return isFlag ? value === 'true' : typeof value === 'number' ? String(value) : (value ?? undefined);
}

export const getWorkspaceTaxUpdateMessage = orStoredText(({taxName, updatedField, oldValue, newValue}, actionName) => {
    switch (actionName) {
        case POLICY_CHANGE_LOG.ADD_TAX:
            return taxName && translateLocal('workspaceActions.addTax', {taxName});
        case POLICY_CHANGE_LOG.DELETE_TAX:
            return taxName && translateLocal('workspaceActions.deleteTax', {taxName});
        case POLICY_CHANGE_LOG.UPDATE_TAX:
            // Only the tax's name is required. The values may be missing, and `updatedField` goes
            // in as sent, without `nameField`.
            return (
                taxName &&
                translateLocal('workspaceActions.updateTax', {
                    taxName,
                    updatedField,
                    oldValue: asTaxValue(oldValue, updatedField),
                    newValue: asTaxValue(newValue, updatedField),
                })
            );
        default:
            return undefined;
    }
});

/** Above which amount a category asks for receipts. Without one it does as its workspace does. */
function nameReceiptLimit(limit: unknown): string | undefined {
    // A numeric limit is turned into a phrase. A string is kept as sent, and anything else gives
    // `undefined`, which the caller replaces with the word for the default.
    return typeof limit === 'number' ? writeInSentence(formatRequireReceiptsOverText(translateLocal, undefined, limit)) : asText(limit);
}

/** `updatedField` is the name of the field in the category's record. */
function describeCategoryUpdate(categoryName: string, {updatedField, oldValue, newValue, currency}: OriginalMessagePolicyChangeLog): string | undefined {
    // Numbers among a category's values are taken as money in the entry's currency. Booleans come
    // out as `undefined`, so a case that deals with flags must read the raw value.
    const show = (value: unknown) => (typeof value === 'number' ? convertToDisplayString(value, currency) : asText(value));
    // The new value falls back to an empty string but the old one may stay `undefined`, so a
    // cleared code or hint still gets a sentence.
    const values = {categoryName, oldValue: show(oldValue), newValue: show(newValue) ?? ''};
    switch (updatedField) {
        case 'enabled':
            // This reads the raw `newValue`, since `show` has already lost the boolean in
            // `values`.
            return translateLocal('reportEvents.workspace.toggledCategory', categoryName, !!newValue);
        case 'name':
            // If the new name didn't come as a value, the category's own name takes its place.
            return translateLocal('reportEvents.workspace.renamedCategory', {newName: values.newValue || categoryName, oldName: values.oldValue});
        case 'GL Code':
            return translateLocal('workspaceActions.updateCategoryGLCode', values);
        case 'Payroll Code':
            return translateLocal('workspaceActions.updateCategoryPayrollCode', values);
        case 'commentHint':
            return translateLocal('workspaceActions.updatedDescriptionHint', values);
        case 'expenseLimitType':
            // `nameValue` is applied to the old type only if there was one, so a first choice of
            // type passes no old name.
            return translateLocal('workspaceActions.updateCategoryExpenseLimitType', {
                categoryName,
                oldValue: values.oldValue && nameValue(values.oldValue),
                newValue: nameValue(values.newValue),
            });
        case 'maxAmountNoReceipt':
            // The raw limits are needed here: `values` already holds numbers as formatted money,
            // which `nameReceiptLimit` would take for ready text. A new limit that is neither
            // number nor string means that the category follows the default.
            return translateLocal('workspaceActions.updateCategoryMaxAmountNoReceipt', {
                categoryName,
                oldValue: nameReceiptLimit(oldValue),
                newValue: nameReceiptLimit(newValue) ?? writeInSentence(translateLocal('common.default')),
            });
        case 'maxExpenseAmount':
            return translateLocal('workspaceActions.updateCategoryMaxExpenseAmount', {categoryName, oldAmount: values.oldValue, newAmount: values.newValue});
        default:
            return undefined;
    }
}

export const getWorkspaceCategoryUpdateMessage = orStoredText((change, actionName) => {
    // The name is decoded once, ahead of the switch, so each sentence shows it in the same form.
    // An entry without one yields nothing, which gives `describeManyChanges` its turn.
    const name = change.categoryName && getDecodedCategoryName(change.categoryName);
    switch (actionName) {
        case POLICY_CHANGE_LOG.ADD_CATEGORY:
            return name && translateLocal('reportEvents.workspace.addedCategory', name);
        case POLICY_CHANGE_LOG.DELETE_CATEGORY:
            return name && translateLocal('reportEvents.workspace.removedCategory', name);
        default:
            // Any kind other than adding and deleting is read as an update of one field. An
            // unknown `updatedField` gives `undefined` and so ends in the fallbacks.
            return name && describeCategoryUpdate(name, change);
    }
});
