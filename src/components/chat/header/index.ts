export {AvatarWithDisplayName, getCustomDisplayName} from './AvatarWithDisplayName';
export {HeaderView} from './HeaderView';
export {ParentNavigationSubtitle} from './ParentNavigationSubtitle';
export {PinButton} from './PinButton';
export {ReportHeaderSkeletonView} from './ReportHeaderSkeletonView';
