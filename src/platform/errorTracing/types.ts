export type SpanValues = Readonly<Record<string, string | number | boolean>>;

export type FinishedSpan = {
    name: string;
    op: string;
    attributes: SpanValues;
    /** Milliseconds since the epoch. */
    startTime: number;
    endTime: number;
};

export type ErrorTracingSettings = {
    dsn: string;
    environment: string;
    release: string;
    isDevelopment: boolean;
    /** Takes out of an event what nobody may read, before it leaves the device. */
    clean: <Event>(event: Event) => Event;
};
