export * from './facts/hashText';
export * from './facts/productTraining';
