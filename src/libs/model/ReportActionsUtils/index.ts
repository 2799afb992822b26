export * from './accessors';
export * from './closed';
export * from './oneTransaction';
export * from './order';
export * from './routedActions';
