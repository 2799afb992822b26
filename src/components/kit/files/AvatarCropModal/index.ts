export {AvatarCropModal, type AvatarCropModalProps} from './AvatarCropModal';
