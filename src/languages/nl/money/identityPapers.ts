import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Adresbewijs',
    addressProofHint: 'Een rekening of bankafschrift van de laatste drie maanden, met naam en adres',
    chooseFile: 'Kies een bestand',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'De kaart, of de brief van de Italiaanse belastingdienst',
    copyOfID: 'Kopie van een identiteitsbewijs',
    copyOfIDHint: 'Een paspoort, identiteitskaart of rijbewijs',
    downloadedPDSAndFSG: 'Ik heb het Product Disclosure Statement en de Financial Services Guide gedownload en gelezen',
    downloadedPDSAndFSGError: 'Download en lees beide documenten.',
    fileLimits: 'Eén bestand per document: pdf, JPG of PNG, maximaal 5 MB.',
    missing: 'Upload dit document.',
    proofOfDirectors: 'Bewijs van de bestuurders',
    proofOfDirectorsHint: 'Een uittreksel uit het handelsregister waarin alle bestuurders staan',
    proofOfOwnership: 'Eigendomsbewijs',
    proofOfOwnershipHint: 'Een aandelencertificaat, of een uittreksel uit het handelsregister waarin de eigenaar staat',
    uploadPapers: 'Upload deze documenten',
};
