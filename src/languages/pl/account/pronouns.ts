/*
 * Maps pronoun keys to Polish labels; some sets keep untranslated forms, and the last asks to be
 * called by name.
 */
import type {TranslationTable} from '../../types';

export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'On / jego / jemu',
    sheHerHers: 'Ona / jej / nią',
    theyThemTheirs: 'Oni / ich / im',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Zwracaj się do mnie po imieniu',
};
