export * from './lists/sections';
export * from './lists/tree';
