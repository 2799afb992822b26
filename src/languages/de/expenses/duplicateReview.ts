/*
 * Holds the German texts for comparing expenses that may be the same purchase: an introduction,
 * one question per differing field and a closing confirmation.
 */
import type {TranslationTable} from '../../types';

/**
 * The two confirmations are not interchangeable: confirmMerge announces that the duplicates are
 * deleted, confirmResolve that they are put on hold for the submitter to delete.
 */
export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Das könnte derselbe Kauf sein. Behalte eine davon oder alle, wenn sie verschieden sind.',
    someAreSettled: 'Das könnte derselbe Kauf sein. Bereits genehmigte oder bezahlte Ausgaben können nicht geändert werden.',
    keepAll: 'Alle behalten',
    questions: {
        merchant: 'Welchen Händler möchtest du behalten?',
        category: 'Welche Kategorie möchtest du behalten?',
        tag: 'Welches Tag möchtest du behalten?',
        description: 'Welche Beschreibung möchtest du behalten?',
        taxCode: 'Welchen Steuersatz möchtest du behalten?',
        billable: 'Ist diese Ausgabe verrechenbar?',
        reimbursable: 'Ist diese Ausgabe erstattungsfähig?',
    },
    confirmMerge: 'Diese Ausgabe wird behalten, ihre Duplikate werden gelöscht.',
    confirmResolve: 'Diese Ausgabe wird behalten. Ihre Duplikate werden zurückgestellt, damit die einreichende Person sie löschen kann.',
};
