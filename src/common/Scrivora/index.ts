export * from './Scrivora';
export type {Extras, ReplaceOptions} from './types';
