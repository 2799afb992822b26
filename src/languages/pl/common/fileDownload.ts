/*
 * Reports in Polish how a download ended: success, general failure or missing storage permission.
 * The success group has a separate message for a saved QR code, which tells the user where to look
 * for the copy.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Pobrano!',
        message: 'Załącznik został pomyślnie pobrany!',
        qrMessage:
            'Poszukaj kopii swojego kodu QR w zdjęciach lub w folderze pobranych plików. Protip: Dodaj go do prezentacji, aby odbiorcy mogli go zeskanować i nawiązać z Tobą bezpośredni kontakt.',
    },
    generalError: {
        title: 'Błąd załącznika',
        message: 'Załącznik nie może zostać pobrany',
    },
    permissionError: {
        title: 'Dostęp do pamięci',
        message: 'Ledgerra nie może zapisywać załączników bez dostępu do pamięci. Stuknij „Ustawienia”, aby zaktualizować uprawnienia.',
    },
};
