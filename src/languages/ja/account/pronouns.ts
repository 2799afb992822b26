import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: '彼（He / him / his）',
    sheHerHers: '彼女（She / her / hers）',
    theyThemTheirs: 'They / them / theirs',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: '名前で呼んでください',
};
