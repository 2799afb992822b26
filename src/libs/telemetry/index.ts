export {GTM} from './GTM';
export {Performance} from './Performance';
export {StatsCounter} from './StatsCounter';
export {type TelemetrySpan, TelemetrySpans} from './TelemetrySpans';
export {Timing} from './Timing';
export {trackAuthenticationError} from './trackAuthenticationError';
