import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Comprovante de endereço',
    addressProofHint: 'Uma conta ou um extrato bancário dos últimos três meses, com nome e endereço',
    chooseFile: 'Escolher um arquivo',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'O cartão ou a carta da autoridade fiscal italiana',
    copyOfID: 'Cópia de um documento de identidade',
    copyOfIDHint: 'Um passaporte, uma carteira de identidade ou uma carteira de motorista',
    downloadedPDSAndFSG: 'Baixei e li o Product Disclosure Statement e o Financial Services Guide',
    downloadedPDSAndFSGError: 'Baixe e leia os dois documentos.',
    fileLimits: 'Um arquivo para cada: PDF, JPG ou PNG, até 5 MB.',
    missing: 'Envie este documento.',
    proofOfDirectors: 'Comprovante dos diretores',
    proofOfDirectorsHint: 'Um extrato do registro comercial com o nome de todos os diretores',
    proofOfOwnership: 'Comprovante de propriedade',
    proofOfOwnershipHint: 'Um certificado de ações ou um extrato do registro comercial com o nome do proprietário',
    uploadPapers: 'Envie estes documentos',
};
