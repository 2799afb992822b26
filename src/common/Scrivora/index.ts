export * from './Scrivora';
export type {TruncateOptions} from './truncateHTML';
export type {Extras, ReplaceOptions} from './types';
