export * from './access';
export * from './ancestors';
export * from './attributes';
export * from './kinds';
export * from './optionList';
export * from './participation';
export * from './states';
export * from './unread';
