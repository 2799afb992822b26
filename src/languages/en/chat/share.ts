/**
 * Supplies the English texts for sharing content into the app.
 */
export const share = {
    shareToLedgerra: 'Share to Ledgerra',
    messageInputLabel: 'Message',
    messageTooLong: 'This message is too long. Please shorten it.',
    lostFile: 'The file is no longer on this device. Please share it again.',
};
