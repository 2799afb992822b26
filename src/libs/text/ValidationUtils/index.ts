// Business numbers of all countries weigh much: their few pages import them from "./businessNumbers".
export * from './addresses';
export * from './cards';
export * from './codes';
export * from './dates';
export * from './formValues';
export * from './identity';
export * from './names';
export * from './phones';
export * from './providerRules';
export * from './required';
export * from './rooms';
export * from './taxes';
export * from './websites';
