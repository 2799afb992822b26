export {IOURequestStepCategory} from './IOURequestStepCategory';
export {SetDefaultWorkspacePage} from './SetDefaultWorkspacePage';
