export * from './builders/nameUpdates';
export * from './builders/titleField';
export * from './relations/context';
