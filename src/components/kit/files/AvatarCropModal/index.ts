export {AvatarCropModal} from './AvatarCropModal';
