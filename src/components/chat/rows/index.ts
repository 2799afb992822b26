export {ReportActionItem} from './ReportActionItem';
export {ReportActionsListItemRenderer, type ReportActionsListItemRendererProps} from './ReportActionsListItemRenderer';
