export {AvatarSkeleton} from './AvatarSkeleton';
export {AvatarWithIndicator} from './AvatarWithIndicator';
export {AvatarWithOptionalStatus} from './AvatarWithOptionalStatus';
export {Indicator} from './Indicator';
export {ProfileAvatarWithIndicator} from './ProfileAvatarWithIndicator';
