export {AvatarWithDisplayName} from '@/components/messages/heading/AvatarWithDisplayName';
export {ParentNavigationSubtitle} from '@/components/messages/heading/ParentNavigationSubtitle';
export {HeaderView} from './HeaderView';
export {ReportHeaderSkeletonView} from './ReportHeaderSkeletonView';
