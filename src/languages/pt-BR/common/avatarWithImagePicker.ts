/*
 * Covers choosing, changing and removing a photo, along with the reasons an image is refused.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: 'Ocorreu um problema inesperado ao excluir a imagem do seu workspace.',
    editImage: 'Editar foto',
    // The types are joined in the order given, so ['jpg', 'png'] reads "jpg, png".
    notAllowedExtension: ({allowedExtensions}) => `A foto do perfil deve ser de um destes tipos: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Remover foto',
    // Height comes before width in both pairs: 80 high and 100 wide prints as 80x100.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `Envie uma imagem maior que ${minHeightInPx}x${minWidthInPx} pixels e menor que ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}) => `A imagem selecionada é maior que o tamanho máximo de ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Enviar foto',
    viewPhoto: 'Ver foto',
};
