import {CONST} from '@/CONST';
import type {Translate} from '@/languages';

type Values = {name: string; currency: string};

/** What is wrong with a workspace's name. It is counted in characters as people see them: most emoji take two units of a text. */
export function getWorkspaceNameError(name: string, translate: Translate): string | undefined {
    const {length} = [...name.trim()];
    const limit = CONST.TITLE_CHARACTER_LIMIT;
    if (length === 0) {
        return translate('workspace.editor.nameIsRequiredError');
    }
    return length > limit ? translate('common.error.characterLimitExceedCounter', length, limit) : undefined;
}

export function getWorkspaceErrors({name, currency}: Values, translate: Translate): Partial<Values> {
    const nameError = getWorkspaceNameError(name, translate);
    return {...(nameError && {name: nameError}), ...(!currency && {currency: translate('common.error.fieldRequired')})};
}
