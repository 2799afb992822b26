/*
 * Words the prompts and errors for choosing attachments in Brazilian Portuguese. The general size
 * messages read their limits from the shared constants when the module loads, while the functions
 * receive a limit or file type on call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Converts the size limit from bytes to the megabytes shown to the user. A limit of 10,485,760
 * bytes would read as 10 MB; the result is not rounded, so 1,572,864 would read as 1.5 MB.
 */
const BYTES_PER_MEGABYTE = 1_048_576;

export const attachmentPicker: TranslationTable['attachmentPicker'] = {
    attachmentError: 'Erro de anexo',
    attachmentImageResized: 'Esta imagem foi redimensionada para a pré-visualização. Baixe-a para ver a resolução completa.',
    attachmentImageTooLarge: 'Esta imagem é grande demais para ser pré-visualizada antes do envio.',
    attachmentTooLarge: 'O anexo é muito grande',
    attachmentTooSmall: 'O anexo é muito pequeno',
    cameraPermissionRequired: 'Acesso à câmera',
    cameraPermissionText: 'O Ledgerra não pode tirar fotos sem acesso à sua câmera. Você pode permitir isso nas configurações.',
    chooseDocument: 'Escolher arquivo',
    chooseFromGallery: 'Escolher da galeria',
    conversionFailed: 'Não foi possível converter esta imagem. Tente novamente ou escolha outra.',
    errorWhileSelectingAttachment: 'Ocorreu um erro ao selecionar um anexo. Tente novamente.',
    errorWhileSelectingCorruptedAttachment: 'Este arquivo parece danificado. Tente outro.',
    folderNotAllowed: 'Não é possível enviar uma pasta. Escolha os arquivos dentro dela.',
    leftOut: 'Estes ficaram de fora:',
    learnMoreAboutSupportedFiles: 'Saiba mais sobre os arquivos aceitos.',
    notAllowedExtension: 'Este tipo de arquivo não é permitido. Tente um tipo diferente.',
    protectedFile: 'Este PDF é protegido por senha. Escolha um sem senha.',
    sizeExceeded: `O anexo é maior que o limite de ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE / BYTES_PER_MEGABYTE} MB.`,
    // The limit is already in megabytes here, so it must not be divided again. This is the plural
    // counterpart of sizeExceededByOne.
    sizeExceededWithValue: ({maxUploadSizeInMB}) => `Os arquivos são maiores que o limite de ${maxUploadSizeInMB} MB.`,
    sizeNotMet: `O anexo deve ter mais de ${CONST.API_ATTACHMENT_VALIDATIONS.MIN_SIZE} bytes.`,
    sizeExceededByOne: ({maxUploadSizeInMB}) => `O arquivo é maior que o limite de ${maxUploadSizeInMB} MB.`,
    takePhoto: 'Tirar foto',
    tooManyFilesTitle: 'Arquivos demais',
    // The noun is fixed in the plural, so the wording suits limits above one.
    tooManyFiles: ({fileLimit}) => `Você pode enviar até ${fileLimit} arquivos por vez.`,
    // The type is placed after "Arquivos", so a value such as "PDF" reads "Arquivos PDF não são
    // aceitos."
    unsupportedFileType: ({fileType}) => `Arquivos ${fileType} não são aceitos.`,
    wrongFileType: 'Tipo de arquivo inválido',
};
