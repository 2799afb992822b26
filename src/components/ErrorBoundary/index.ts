export {BaseErrorBoundary} from './BaseErrorBoundary';
export {ErrorBoundary} from './ErrorBoundary';
export {UpdateRequiredView} from './UpdateRequiredView';
