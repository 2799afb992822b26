import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: '¡Descargado!',
        message: '¡El archivo adjunto se ha descargado correctamente!',
        qrMessage:
            'Busca una copia de tu código QR en tus fotos o en la carpeta de descargas. Consejo: añádelo a una presentación para que tu público lo escanee y se ponga en contacto contigo directamente.',
    },
    generalError: {
        title: 'Error con el archivo adjunto',
        message: 'No se puede descargar el archivo adjunto.',
    },
    permissionError: {
        title: 'Acceso al almacenamiento',
        message: 'Ledgerra no puede guardar archivos adjuntos sin acceso a tus fotos. Puedes permitirlo en la configuración de tu teléfono.',
    },
};
