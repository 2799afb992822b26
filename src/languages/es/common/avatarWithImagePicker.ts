import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Lo sentimos, ha surgido un problema inesperado al eliminar la imagen de tu espacio de trabajo.',
    editImage: 'Editar foto',
    notAllowedExtension: ({allowedExtensions}) => `La foto de perfil debe ser de uno de estos tipos: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Quitar foto',
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Sube una imagen de más de ${minHeightInPx}x${minWidthInPx} píxeles y de menos de ${maxHeightInPx}x${maxWidthInPx} píxeles.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `La imagen seleccionada supera el tamaño máximo de ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Subir foto',
    viewPhoto: 'Ver foto',
};
