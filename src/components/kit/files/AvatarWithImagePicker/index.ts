export {AvatarButtonWithIcon, type AvatarButtonWithIconProps} from './AvatarButtonWithIcon';
export {AvatarWithImagePicker, type AvatarWithImagePickerProps} from './AvatarWithImagePicker';
