import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: 'Comprobante de domicilio',
    addressProofHint: 'Una factura o un extracto bancario de los últimos tres meses, con nombre y dirección',
    chooseFile: 'Elegir un archivo',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'La tarjeta o la carta de la agencia tributaria italiana',
    copyOfID: 'Copia de un documento de identidad',
    copyOfIDHint: 'Un pasaporte, un documento nacional de identidad o una licencia de conducir',
    downloadedPDSAndFSG: 'He descargado y leído la declaración de divulgación del producto (PDS) y la guía de servicios financieros (FSG)',
    downloadedPDSAndFSGError: 'Descarga y lee ambos documentos.',
    fileLimits: 'Un archivo para cada uno: PDF, JPG o PNG, de hasta 5 MB.',
    missing: 'Sube este documento.',
    proofOfDirectors: 'Comprobante de los directores',
    proofOfDirectorsHint: 'Un extracto del registro mercantil que nombre a todos los directores',
    proofOfOwnership: 'Comprobante de propiedad',
    proofOfOwnershipHint: 'Un certificado de acciones o un extracto del registro mercantil que nombre al propietario',
    uploadPapers: 'Sube estos documentos',
};
