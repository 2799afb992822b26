/** Papers by which banks know owners and signers. */
export const identityPapers = {
    addressProof: 'Proof of address',
    addressProofHint: 'A bill or a bank statement of the last three months, with name and address',
    chooseFile: 'Choose a file',
    codiceFiscale: 'Codice fiscale',
    codiceFiscaleHint: 'The card, or the letter of the Italian tax office',
    copyOfID: 'Copy of an ID',
    copyOfIDHint: 'A passport, a national ID card, or a driving license',
    downloadedPDSAndFSG: 'I have downloaded and read the Product Disclosure Statement and the Financial Services Guide',
    downloadedPDSAndFSGError: 'Please download and read both documents.',
    fileLimits: 'One file for each: PDF, JPG or PNG, up to 5 MB.',
    missing: 'Please upload this document.',
    proofOfDirectors: 'Proof of the directors',
    proofOfDirectorsHint: 'An extract of the company register that names all directors',
    proofOfOwnership: 'Proof of ownership',
    proofOfOwnershipHint: 'A share certificate, or an extract of the company register that names the owner',
    uploadPapers: 'Please upload these documents',
};
