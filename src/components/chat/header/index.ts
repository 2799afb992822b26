export {AvatarWithDisplayName, getCustomDisplayName} from '@/components/messages/heading/AvatarWithDisplayName';
export {ParentNavigationSubtitle} from '@/components/messages/heading/ParentNavigationSubtitle';
export {HeaderView} from './HeaderView';
export {PinButton} from './PinButton';
export {ReportHeaderSkeletonView} from './ReportHeaderSkeletonView';
