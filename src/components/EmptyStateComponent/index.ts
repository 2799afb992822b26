export {EmptyStateComponent, type EmptyStateComponentProps} from './EmptyStateComponent';
