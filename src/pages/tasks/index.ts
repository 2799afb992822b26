export {NewTaskDescriptionPage, NewTaskDetailsPage, NewTaskTitlePage} from './draftPages';
export {NewTaskPage} from './NewTaskPage';
export {NewTaskAssigneePage, TaskAssigneePage} from './TaskAssigneeSelectorModal';
export {TaskShareDestinationSelectorModal} from './TaskShareDestinationSelectorModal';
export {TaskTitlePage} from './TaskTitlePage';
