/*
 * Checks a name typed for a category and returns the message for the first rule it breaks, or
 * undefined if none is broken.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import type {Maybe, PolicyCategories} from '@/types';

const LIMIT = CONST.API_TRANSACTION_CATEGORY_MAX_LENGTH;

/** @param name without blanks around it @param ownName of the category that is being renamed, which it may keep */
export function findCategoryNameError(translate: Translate, categories: Maybe<PolicyCategories>, name: string, ownName?: string): string | undefined {
    if (!name) {
        return translate('workspace.categories.categoryRequiredError');
    }
    if (name === '0') {
        return translate('workspace.categories.invalidCategoryName');
    }
    // Stored keys may hold entities, so both forms are compared: "Tea & more" collides with the
    // key "Tea &amp; more".
    const isTaken = Object.keys(categories ?? {}).some((other) => other !== ownName && (other === name || getDecodedCategoryName(other) === name));
    if (isTaken) {
        return translate('workspace.categories.existingCategoryError');
    }
    // Spreading counts code points, so a character made of two UTF-16 units counts once. Exactly
    // LIMIT still passes.
    const length = [...name].length;
    return length > LIMIT ? translate('common.error.characterLimitExceedCounter', length, LIMIT) : undefined;
}
