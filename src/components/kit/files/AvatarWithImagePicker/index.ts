export {AvatarButtonWithIcon} from './AvatarButtonWithIcon';
export {AvatarWithImagePicker, type AvatarWithImagePickerProps} from './AvatarWithImagePicker';
