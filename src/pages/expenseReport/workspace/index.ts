export * from './NewReportWorkspaceSelectionPage';
export * from './ReportChangeWorkspacePage';
