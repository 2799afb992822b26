import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: '他',
    sheHerHers: '她',
    theyThemTheirs: 'TA / They',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: '请直接使用我的姓名',
};
