export const fileDownload = {
    success: {
        title: 'Downloaded!',
        message: 'Attachment successfully downloaded!',
        qrMessage:
            'Check your photos or downloads folder for a copy of your QR code. Protip: Add it to a presentation for your audience to scan and connect with you directly.',
    },
    generalError: {
        title: 'Attachment error',
        message: "The attachment can't be downloaded.",
    },
    permissionError: {
        title: 'Storage access',
        message: "Ledgerra can't save attachments without access to your photos. You can allow it in your phone's settings.",
    },
};
