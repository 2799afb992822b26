export {AvatarSkeleton} from './AvatarSkeleton';
export {AvatarWithIndicator} from './AvatarWithIndicator';
export {Indicator} from './Indicator';
export {ProfileAvatarWithIndicator} from './ProfileAvatarWithIndicator';
