export {DesktopAppRetiredPage} from './DesktopAppRetiredPage';
export {ErrorBoundary} from './ErrorBoundary';
export {UpdateRequiredView} from './UpdateRequiredView';
