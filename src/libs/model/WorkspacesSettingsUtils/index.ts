export * from './facts/brickRoad';
export * from './facts/units';
