export * from './facts/amounts';
export * from './lists/sections';
