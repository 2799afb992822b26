export * from './facts/contactMethods';
export * from './facts/hashText';
export * from './facts/onboarding';
export * from './facts/productTraining';
export * from './texts/contactMethods';
export * from './verdicts/walletFault';
