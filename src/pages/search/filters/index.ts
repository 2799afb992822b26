export {SearchFiltersCardPage} from './editors/cards';
export {SearchFiltersInPage} from './editors/chats';
export {SearchFiltersReportFieldPage} from './editors/reportFields';
export {SearchFiltersWorkspacePage} from './editors/workspaces';
export {SearchAdvancedFiltersPage} from './list/SearchAdvancedFiltersPage';
export * from './pages';
