export {SetDatePage, SetTimePage} from './customTimePages';
export {StatusClearAfterPage} from './StatusClearAfterPage';
export {StatusPage} from './StatusPage';
export {VacationDelegatePage} from './VacationDelegatePage';
