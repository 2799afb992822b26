export * from './facts/balance';
export * from './facts/billShares';
export * from './facts/flow';
export * from './facts/quickActions';
export * from './facts/shares';
export * from './relations/conversion';
