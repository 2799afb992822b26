export {AccessOrNotFoundWrapper} from './AccessOrNotFoundWrapper';
export {goBackFromWorkspaceSettingPages} from './goBackFromWorkspaceSettingPages';
export {PageNotFoundFallback} from './PageNotFoundFallback';
export * from './reportPages';
export * from './withPolicy';
export * from './withWorkspace';
