export {ReportActionItem, type ReportActionItemProps} from './ReportActionItem';
export {ReportActionItemParentAction} from './ReportActionItemParentAction';
export {ReportActionsListItemRenderer, type ReportActionsListItemRendererProps} from './ReportActionsListItemRenderer';
export {UnreadActionIndicator} from './UnreadActionIndicator';
