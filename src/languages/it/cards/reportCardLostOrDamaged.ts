/*
 * Italian texts for reporting a card as lost, stolen or damaged and ordering another. Only the
 * success text for a stolen card says that the old one is deactivated, so the reason chosen
 * decides which text fits.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Indirizzo di spedizione',
    cardDamaged: 'La mia carta si è danneggiata',
    cardLostOrStolen: 'La mia carta è stata smarrita o rubata',
    // The code confirms the order of a new card, not the report alone, and the sentence says so.
    enterMagicCode: ({contactMethod}) => `Per ordinare una nuova carta, inserisci il codice magico inviato a ${contactMethod}.`,
    error: {
        address: "Aggiungi l'indirizzo a cui inviare la tua nuova carta.",
        reason: 'Scegli un motivo.',
    },
    reasonTitle: 'Perché ti serve una nuova carta?',
    success: {
        button: 'Ho capito',
        damaged: 'Dovrebbe arrivare in 2-3 giorni lavorativi. Attivala quando la ricevi.',
        stolen: 'La vecchia carta è disattivata. Quella nuova dovrebbe arrivare in 2-3 giorni lavorativi. Attivala quando la ricevi.',
        title: 'La tua nuova carta è in viaggio!',
    },
    title: 'Segnala carta smarrita o danneggiata',
};
