/*
 * Supplies the Polish texts for flagging a message as offensive and for hiding or revealing it
 * afterwards. The six keys under severities return under severityDescriptions, where each short
 * name gets its explanation, so a severity has to be added to or removed from both. The levels
 * group states what happens to the message: it stays visible, is hidden during the check, or is
 * removed at once.
 */
import type {TranslationTable} from '../../types';

export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Ta wiadomość została oznaczona jako obraźliwa i jest ukryta.',
    hideMessage: 'Ukryj wiadomość',
    revealMessage: 'Pokaż wiadomość',
    flagTitle: 'Oznacz jako obraźliwe',
    flagDescription: 'Wybierz, co jest nie tak z tą wiadomością. Sprawdzi ją moderator.',
    flagged: 'Dziękujemy. Moderator przyjrzy się tej wiadomości.',
    levels: {
        warns: 'Wiadomość pozostaje widoczna na czas sprawdzania',
        hides: 'Wiadomość jest ukryta na czas sprawdzania',
        removes: 'Wiadomość zostaje natychmiast usunięta',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Brak taktu',
        intimidation: 'Zastraszanie',
        bullying: 'Dokuczanie',
        harassment: 'Nękanie',
        assault: 'Napaść',
    },
    severityDescriptions: {
        spam: 'Reklamy, o które nikt nie prosił',
        inconsiderate: 'Niegrzeczne lub lekceważące słowa',
        intimidation: 'Naciski lub groźby, aby postawić na swoim',
        bullying: 'Uwzięcie się na jedną osobę',
        harassment: 'Uwagi nienawistne lub dyskryminujące',
        assault: 'Atak, który ma wyrządzić krzywdę',
    },
};
