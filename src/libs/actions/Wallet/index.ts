export * from './identity';
export * from './personalDetails';
export * from './phoneWallets';
export * from './statement';
