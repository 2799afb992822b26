export {ConsolePage} from './ConsolePage';
export {ShareLogPage} from './ShareLogPage';
