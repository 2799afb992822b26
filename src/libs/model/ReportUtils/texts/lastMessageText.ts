export {formatLastMessageText as formatReportLastMessageText} from '@/libs/model/ReportActionsUtils/relations/lastAction';
