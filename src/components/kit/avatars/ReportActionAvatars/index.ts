export {ProfileAvatar} from './ProfileAvatar';
export {ReportActionAvatar} from './pieces';
export {AvatarGroup, ReportActionAvatars, type ReportActionAvatarsProps} from './ReportActionAvatars';
export {type AvatarIcon, useReportActionAvatars} from './useReportActionAvatars';
