export * from './mergeFlow';
export * from './mergeRequest';
