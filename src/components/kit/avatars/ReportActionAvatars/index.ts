export {ProfileAvatar} from './ProfileAvatar';
export {AvatarGroup, ReportActionAvatars, type ReportActionAvatarsProps} from './ReportActionAvatars';
export {type AvatarIcon, useReportActionAvatars} from './useReportActionAvatars';
