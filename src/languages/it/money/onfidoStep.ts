/*
 * Supplies the Italian texts for an identity check that compares a document and its photo with the
 * user's face. Consent is part of the wording: beginText says that continuing permits this use of
 * the images. Its privacy link is filled in once, when the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: 'Accetta e inizia',
    beginText: html`Onfido confronta un documento con la tua foto con il tuo viso. Ti servono un passaporto, una patente o una carta d'identità, e una fotocamera. Continuando consenti a Onfido di usare le immagini per questo controllo, come spiega la nostra <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">informativa sulla privacy</a>.`,
    beginTitle: 'Mostraci che sei tu',
    genericError: "Si è verificato un errore durante l'elaborazione di questo passaggio. Riprova.",
    notVerified: "Con queste immagini non è stato possibile verificare la tua identità. Riprova dove c'è più luce.",
    unavailable: 'Qui non è possibile controllare la tua identità.',
    verifyIdentity: 'Verifica identità',
};
