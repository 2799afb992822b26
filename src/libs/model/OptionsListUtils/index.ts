export * from './contactOption';
export * from './lists/memberRow';
