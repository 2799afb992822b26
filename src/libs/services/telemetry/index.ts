export {GTM} from './GTM';
export {markOpenReportEnd} from './markOpenReportEnd';
export {canCapturePerformanceMetrics, Performance} from './Performance';
export {StatsCounter} from './StatsCounter';
export {setCrashlyticsUserId} from './setCrashlyticsUserId';
export {TelemetrySpans} from './TelemetrySpans';
export {Timing} from './Timing';
export {trackAuthenticationError} from './trackAuthenticationError';
