export {WorkspaceEmptyStateSection, type WorkspaceEmptyStateSectionProps} from './WorkspaceEmptyStateSection';
