export * from './admins';
export * from './saml';
export * from './verification';
