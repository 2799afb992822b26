export * from './facts/levels';
export * from './lists/sections';
