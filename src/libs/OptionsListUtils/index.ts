export * from './contactOption';
