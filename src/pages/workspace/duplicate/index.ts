export {WorkspaceDuplicatePage} from './WorkspaceDuplicatePage';
export {WorkspaceDuplicateSelectFeaturesPage} from './WorkspaceDuplicateSelectFeaturesPage';
