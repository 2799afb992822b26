export * from './parseScrivora';
export type {MarkdownRange, MarkdownType} from './ranges';
export * from './splitIntoRuns';
export * from './toggleSelectionFormat';
