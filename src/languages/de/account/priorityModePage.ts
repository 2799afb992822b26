/*
 * Holds the German texts for choosing how the inbox lists chats, with a label and description for
 * each mode.
 */
import type {TranslationTable} from '../../types';

/**
 * The keys default and gsd identify the modes and must not be translated. The notice explains a
 * switch made on the user's behalf and how to undo it.
 */
export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Prioritätsmodus',
    explainerText: 'Wähle aus, ob dein Posteingang alle Chats zeigt oder nur die, die auf dich warten.',
    priorityModes: {
        default: {label: 'Neueste zuerst', description: 'Alle Chats, die neuesten zuerst'},
        gsd: {label: 'Fokus', description: 'Nur ungelesene und angeheftete Chats, nach Namen'},
    },
    notice: {
        title: 'Willkommen im Fokusmodus',
        prompt: 'Du hast viele Chats, daher zeigt dein Posteingang jetzt nur die, die ungelesen oder angeheftet sind oder auf dich warten. Du kannst das jederzeit unter Konto > Einstellungen > Prioritätsmodus ändern.',
    },
};
