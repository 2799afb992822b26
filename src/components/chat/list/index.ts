export {ReportActionsListLoadingSkeleton} from './ReportActionsListLoadingSkeleton';
export {ReportActionsSkeletonView} from './ReportActionsSkeletonView';
export {ReportActionsView} from './ReportActionsView';
