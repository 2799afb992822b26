export * from './emailDomains';
export * from './phoneLogins';
