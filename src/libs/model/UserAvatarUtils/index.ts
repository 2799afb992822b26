export * from './facts/defaultAvatars';
export * from './relations/avatars';
