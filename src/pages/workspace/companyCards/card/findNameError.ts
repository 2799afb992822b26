import {CONST} from '@/CONST';
import type {Translate} from '@/languages';

/** What is wrong with the name of a company card. */
export function findCardNameError(name: string, translate: Translate): string | undefined {
    const limit = CONST.STANDARD_LENGTH_LIMIT;
    if (!name) {
        return translate('common.error.fieldRequired');
    }
    return name.length > limit ? translate('common.error.characterLimitExceedCounter', name.length, limit) : undefined;
}

/** What is wrong with the name of a feed. */
export function findFeedNameError(name: string, translate: Translate): string | undefined {
    const limit = CONST.NAME.MAX_LENGTH;
    if (!name) {
        return translate('workspace.moreFeatures.companyCards.error.feedNameRequired');
    }
    return name.length > limit ? translate('common.error.characterLimitExceedCounter', name.length, limit) : undefined;
}
