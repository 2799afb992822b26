/*
 * Spanish texts for choosing, checking and uploading attachments. Two size limits come from CONST
 * and are written into their messages when the table is built; limits that vary per call, and the
 * rejected file type, arrive as arguments.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * 1024 * 1024, used to turn the maximum size from bytes into megabytes. The quotient is not
 * rounded: 25_165_824 bytes print as 24, but 10_000_000 would print as 9.5367431640625. The
 * minimum size is shown in bytes and needs no conversion.
 */
const BYTES_PER_MEGABYTE = 1_048_576;
export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Error con el archivo adjunto',
    attachmentImageResized: 'Se ha reducido esta imagen para la vista previa. Descárgala para verla en su resolución completa.',
    attachmentImageTooLarge: 'Esta imagen es demasiado grande para mostrarla antes de subirla.',
    attachmentTooLarge: 'El archivo adjunto es demasiado grande',
    attachmentTooSmall: 'El archivo adjunto es demasiado pequeño',
    cameraPermissionRequired: 'Acceso a la cámara',
    cameraPermissionText: 'Ledgerra no puede tomar fotos sin acceso a tu cámara. Puedes permitirlo en la configuración.',
    chooseDocument: 'Elegir archivo',
    chooseFromGallery: 'Elegir de la galería',
    conversionFailed: 'No se ha podido convertir esta imagen. Inténtalo de nuevo o elige otra.',
    errorWhileSelectingAttachment: 'Se ha producido un error al seleccionar el archivo adjunto. Inténtalo de nuevo.',
    errorWhileSelectingCorruptedAttachment: 'Este archivo parece dañado. Prueba con otro.',
    folderNotAllowed: 'No se puede subir una carpeta. Elige los archivos que contiene.',
    leftOut: 'No se incluirán:',
    learnMoreAboutSupportedFiles: 'Más información sobre los archivos admitidos.',
    notAllowedExtension: 'Este tipo de archivo no está permitido. Prueba con otro.',
    protectedFile: 'Este PDF está protegido con contraseña. Elige uno que no la tenga.',
    sizeExceeded: `El archivo adjunto supera el límite de ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // Speaks of several files, while sizeExceededByOne is the singular form. Both expect the limit
    // in megabytes already, not in bytes.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `Los archivos superan el límite de ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `El archivo adjunto debe ocupar más de ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bytes.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `El archivo supera el límite de ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Tomar una foto',
    tooManyFilesTitle: 'Demasiados archivos',
    // The wording is always plural, so it suits limits above 1.
    tooManyFiles: ({fileLimit}) => `Puedes subir hasta ${fileLimit} archivos a la vez.`,
    unsupportedFileType: ({fileType}) => `No se admiten archivos ${fileType}.`,
    wrongFileType: 'Tipo de archivo no válido',
};
