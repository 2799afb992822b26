import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Justificatif de domicile',
    addressProofHint: 'Une facture ou un relevé bancaire des trois derniers mois, avec le nom et l’adresse',
    chooseFile: 'Choisir un fichier',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'La carte, ou le courrier de l’administration fiscale italienne',
    copyOfID: 'Copie d’une pièce d’identité',
    copyOfIDHint: 'Un passeport, une carte d’identité ou un permis de conduire',
    downloadedPDSAndFSG: 'J’ai téléchargé et lu le Product Disclosure Statement et le Financial Services Guide',
    downloadedPDSAndFSGError: 'Veuillez télécharger et lire les deux documents.',
    fileLimits: 'Un fichier pour chacun : PDF, JPG ou PNG, jusqu’à 5 Mo.',
    missing: 'Veuillez ajouter ce document.',
    proofOfDirectors: 'Justificatif des dirigeants',
    proofOfDirectorsHint: 'Un extrait du registre du commerce qui nomme tous les dirigeants',
    proofOfOwnership: 'Justificatif de propriété',
    proofOfOwnershipHint: 'Un certificat d’actions, ou un extrait du registre du commerce qui nomme le propriétaire',
    uploadPapers: 'Veuillez ajouter ces documents',
};
