/*
 * Holds the German texts for reporting a card as lost, stolen or damaged, from the choice of a
 * reason to the closing message. The success texts differ by reason: the stolen one also says that
 * the old card is blocked, the damaged one does not.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Versandadresse',
    cardDamaged: 'Meine Karte ist beschädigt',
    cardLostOrStolen: 'Meine Karte ist weg oder wurde gestohlen',
    // The contact method goes into the sentence unchanged, so it has to arrive ready to be read.
    enterMagicCode: ({contactMethod}) => `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um eine neue Karte zu bestellen.`,
    error: {
        address: 'Bitte füge die Adresse hinzu, an die wir deine neue Karte schicken.',
        reason: 'Bitte wähle einen Grund aus.',
    },
    reasonTitle: 'Warum brauchst du eine neue Karte?',
    success: {
        button: 'Verstanden',
        damaged: 'Sie sollte in 2–3 Werktagen ankommen. Aktiviere sie, sobald du sie in der Hand hast.',
        stolen: 'Deine alte Karte ist gesperrt. Die neue sollte in 2–3 Werktagen ankommen. Aktiviere sie, sobald du sie in der Hand hast.',
        title: 'Deine neue Karte ist unterwegs!',
    },
    title: 'Verlorene oder beschädigte Karte melden',
};
