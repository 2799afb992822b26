import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Prova di residenza',
    addressProofHint: 'Una bolletta o un estratto conto degli ultimi tre mesi, con nome e indirizzo',
    chooseFile: 'Scegli un file',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: "La tessera, o la lettera dell'Agenzia delle Entrate",
    copyOfID: "Copia di un documento d'identità",
    copyOfIDHint: "Un passaporto, una carta d'identità o una patente",
    downloadedPDSAndFSG: 'Ho scaricato e letto il Product Disclosure Statement e la Financial Services Guide',
    downloadedPDSAndFSGError: 'Scarica e leggi entrambi i documenti.',
    fileLimits: 'Un file per ognuno: PDF, JPG o PNG, fino a 5 MB.',
    missing: 'Carica questo documento.',
    proofOfDirectors: 'Prova degli amministratori',
    proofOfDirectorsHint: 'Una visura camerale che indica tutti gli amministratori',
    proofOfOwnership: 'Prova di proprietà',
    proofOfOwnershipHint: 'Un certificato azionario, o una visura camerale che indica il proprietario',
    uploadPapers: 'Carica questi documenti',
};
