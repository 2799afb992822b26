import {CONST} from '@/CONST';
import type {Translate} from '@/languages';

type Values = {name: string; currency: string};

export function getWorkspaceErrors({name, currency}: Values, translate: Translate): Partial<Values> {
    // Counted in characters as people see them: most emoji take two units of a text.
    const {length} = [...name.trim()];
    const limit = CONST.TITLE_CHARACTER_LIMIT;
    return {
        ...(length === 0 && {name: translate('workspace.editor.nameIsRequiredError')}),
        ...(length > limit && {name: translate('common.error.characterLimitExceedCounter', length, limit)}),
        ...(!currency && {currency: translate('common.error.fieldRequired')}),
    };
}
