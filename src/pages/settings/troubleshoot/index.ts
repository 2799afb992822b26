export {TestToolsPage} from './TestToolsPage';
export {TroubleshootPage} from './TroubleshootPage';
