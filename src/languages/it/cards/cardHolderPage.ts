/*
 * Italian texts for collecting a card holder's address and confirming the shipment.
 */
import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Qual è il tuo indirizzo di casa?',
    confirm: 'È tutto giusto?',
    // The contact method is where the code was sent, so it must be the same one that received it.
    enterMagicCode: ({contactMethod}) => `Per confermare i tuoi dati, inserisci il codice magico inviato a ${contactMethod}.`,
    shipped: {
        button: 'Ho capito',
        text: 'Dovrebbe arrivare in 2-3 giorni lavorativi. Attivala quando la ricevi.',
        title: 'La tua carta è in viaggio!',
    },
    title: 'Aggiungi dati di spedizione',
};
