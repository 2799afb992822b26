/*
 * Names in Polish the papers a user may have to upload and hints at what counts as each, such as a
 * bill from the last three months for the address. Confirming that two financial documents were
 * read has its own error. The file limits, one file of up to 5 MB, are wording only and nothing
 * here enforces them.
 */
import type {TranslationTable} from '../../types';

export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Potwierdzenie adresu',
    addressProofHint: 'Rachunek lub wyciąg bankowy z ostatnich trzech miesięcy, z nazwiskiem i adresem',
    chooseFile: 'Wybierz plik',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'Karta lub pismo z włoskiego urzędu skarbowego',
    copyOfID: 'Kopia dokumentu tożsamości',
    copyOfIDHint: 'Paszport, dowód osobisty lub prawo jazdy',
    downloadedPDSAndFSG: 'Dokumenty Product Disclosure Statement i Financial Services Guide zostały przeze mnie pobrane i przeczytane',
    downloadedPDSAndFSGError: 'Pobierz i przeczytaj oba dokumenty.',
    fileLimits: 'Po jednym pliku: PDF, JPG lub PNG, do 5 MB.',
    missing: 'Prześlij ten dokument.',
    proofOfDirectors: 'Potwierdzenie składu zarządu',
    proofOfDirectorsHint: 'Odpis z rejestru firm z nazwiskami wszystkich członków zarządu',
    proofOfOwnership: 'Potwierdzenie własności',
    proofOfOwnershipHint: 'Świadectwo udziałowe lub odpis z rejestru firm z nazwiskiem właściciela',
    uploadPapers: 'Prześlij te dokumenty',
};
