export {AvatarWithOptionalStatus} from './AvatarWithOptionalStatus';
export {ProfileAvatarWithIndicator} from './ProfileAvatarWithIndicator';
