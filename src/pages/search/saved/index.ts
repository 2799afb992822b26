export {SavedSearchRenamePage} from './SavedSearchRenamePage';
