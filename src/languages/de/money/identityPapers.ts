/*
 * Fixed German strings for uploading identity and company papers. A document's label and the hint
 * on what counts as one are paired by key, as addressProof is with addressProofHint. fileLimits
 * tells users of one file per document, as PDF, JPG or PNG up to 5 MB, but nothing here enforces
 * that, so the text must change along with the upload check.
 */
import type {TranslationTable} from '../../types';

export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Adressnachweis',
    addressProofHint: 'Eine Rechnung oder ein Kontoauszug der letzten drei Monate mit Name und Adresse',
    chooseFile: 'Datei auswählen',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'Die Karte oder der Brief des italienischen Finanzamts',
    copyOfID: 'Ausweiskopie',
    copyOfIDHint: 'Ein Reisepass, ein Personalausweis oder ein Führerschein',
    downloadedPDSAndFSG: 'Ich habe das Product Disclosure Statement und den Financial Services Guide heruntergeladen und gelesen',
    downloadedPDSAndFSGError: 'Bitte lade beide Dokumente herunter und lies sie.',
    fileLimits: 'Jeweils eine Datei: PDF, JPG oder PNG, bis zu 5 MB.',
    missing: 'Bitte lade dieses Dokument hoch.',
    proofOfDirectors: 'Nachweis der Geschäftsführung',
    proofOfDirectorsHint: 'Ein Auszug aus dem Handelsregister, der alle Mitglieder der Geschäftsführung nennt',
    proofOfOwnership: 'Eigentumsnachweis',
    proofOfOwnershipHint: 'Eine Anteilsurkunde oder ein Auszug aus dem Handelsregister, der die Person nennt, der die Anteile gehören',
    uploadPapers: 'Bitte lade diese Dokumente hoch',
};
