/**
 * Supplies the English texts for sharing a QR code.
 */
export const qrCodes = {
    shareCode: 'Share code',
    copy: 'Copy link',
    // For "Ann" this gives "QR code of Ann".
    codeOf: ({name}: {name: string}) => `QR code of ${name}`,
};
