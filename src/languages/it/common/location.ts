/*
 * Words the Italian location and address search. The refusal is built from fragments that read in
 * this order: permissionDenied, please, allowPermission, tryAgain; each keeps the case and
 * punctuation that its place needs.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: "consenti l'accesso alla posizione nelle impostazioni",
    notFound: 'Non siamo riusciti a trovare la tua posizione. Riprova o inserisci un indirizzo a mano.',
    permissionDenied: "Sembra che tu abbia negato l'accesso alla tua posizione.",
    please: 'Per favore,',
    searchFailed: 'La ricerca degli indirizzi non risponde. Riprova.',
    searchOffline: "Per i suggerimenti serve una connessione. Scrivi l'indirizzo completo e lo cercheremo quando tornerai online.",
    useCurrent: 'Usa la posizione attuale',
    tryAgain: 'e riprova.',
};
