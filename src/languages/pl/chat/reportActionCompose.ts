/*
 * Labels the attachment and receipt actions of the message box in Polish, and states the local
 * time of another user.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Dodaj załącznik',
    addReceipt: 'Dodaj paragon',
    dropToAttach: 'Upuść, aby załączyć',
    replaceReceipt: 'Zastąp paragon',
    edited: '(edytowano)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Czas lokalny użytkownika ${user}: ${time}`,
    sendAttachment: 'Wyślij załącznik',
};
