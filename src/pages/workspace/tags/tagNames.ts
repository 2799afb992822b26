import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {escapeTagName} from '@/libs/model/PolicyUtils';
import type {Maybe, PolicyTagLists, PolicyTags} from '@/types';

const LIMIT = CONST.API_TRANSACTION_TAG_MAX_LENGTH;

/** @param name as typed, without blanks around it @param ownName of the tag that is being renamed, which it may keep */
export function findTagNameError(translate: Translate, tags: Maybe<PolicyTags>, name: string, ownName?: string): string | undefined {
    if (!name) {
        return translate('workspace.tags.tagRequiredError');
    }
    if (name === '0') {
        return translate('workspace.tags.invalidTagNameError');
    }
    if (name !== ownName && Object.hasOwn(tags ?? {}, escapeTagName(name))) {
        return translate('workspace.tags.existingTagError');
    }
    const length = [...name].length;
    return length > LIMIT ? translate('common.error.characterLimitExceedCounter', length, LIMIT) : undefined;
}

/** @param ownKey of the list that is being renamed */
export function findTagListNameError(translate: Translate, lists: PolicyTagLists, name: string, ownKey: string): string | undefined {
    if (name !== ownKey && Object.hasOwn(lists, name)) {
        return translate('workspace.tags.existingTagError');
    }
    if (name === '0') {
        return translate('workspace.tags.invalidTagNameError');
    }
    return name ? undefined : translate('common.error.fieldRequired');
}
