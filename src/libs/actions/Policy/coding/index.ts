export * from './categories';
export * from './categoryRules';
export type {ImportedRow} from './importResult';
export * from './tagFiles';
export * from './tagLists';
export * from './tags';
export * from './taxes';
export * from './taxForms';
