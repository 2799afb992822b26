export * from './categories';
export * from './categoryRules';
export * from './tagFiles';
export * from './tagLists';
export * from './tags';
export * from './taxes';
export * from './taxForms';
