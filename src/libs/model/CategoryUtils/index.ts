export * from './builders/existingCategories';
export * from './builders/mccGroups';
export * from './facts/categories';
export * from './facts/rules';
export * from './facts/spendGroups';
export * from './relations/offeredCategory';
export * from './texts/settings';
