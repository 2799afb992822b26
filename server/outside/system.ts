import type {ParameterShape, ParametersOf, SentFields} from '../commands/parameters';
import type {Records} from '../records/Records';
import type {LaterWork, Services} from '../Services';

// Banks, accounting systems and the like are made up, each in a file of this folder.

/** Somebody has opened one of a system's pages, or has sent the form on it. */
export type Visit = {
    services: Services;
    /** Changes records and tells everybody. */
    change: (work: LaterWork) => void;
    url: URL;
    /** What stands in the address for the ":names" of the page's path. */
    path: Record<string, string>;
    cookies: ReadonlyMap<string, string>;
    /** As the browser asks for them, such as "de-DE,de;q=0.9". */
    languages: string | undefined;
    /** Empty when the page is only opened. */
    sent: SentFields;
};

/** `goTo` leads to another page of this server or to the app on a phone, never to another site. Nothing means that there is no such page. */
export type PageReply = {html: string} | {json: unknown} | {goTo: string; query?: Record<string, string>} | undefined;

export type Page = {
    /** Such as "/dev/identity/:service". */
    path: string;
    open: (visit: Visit) => PageReply;
    /** For what is sent to the page as a form. */
    answer?: (visit: Visit) => PageReply;
};

/** What an event gets to work with. */
export type Scene = {services: Services; recordsOf: (accountID: number) => Records; now: string};

/** Something that a system does by itself. Its shape has been put out of sight, so that all fit into one list. */
export type OutsideEvent = {parameters: ParameterShape; run: (scene: Scene, sent: never) => void};

export function outsideEvent<Shape extends ParameterShape>(parameters: Shape, run: (scene: Scene, sent: ParametersOf<Shape>) => void): OutsideEvent {
    return {parameters, run};
}

export type OutsideSystem<Trouble extends string = string> = {
    name: string;
    /** What can go wrong there. A test orders it, and the system's own code asks for it with `meets`. */
    troubles?: readonly Trouble[];
    /** What a test or a developer can let it do. */
    events?: Record<string, OutsideEvent>;
    /** Pages that it would show in a browser. */
    pages?: readonly Page[];
    /** Takes up what it was about when the server stopped. */
    resume?: (services: Services) => void;
};

/** A text of the form that was sent. */
export function readSent({sent}: Visit, name: string): string {
    const value = sent.get(name);
    return typeof value === 'string' ? value : '';
}

/** Whether a test wants this to go wrong now. Counts the order. */
export function meets<Trouble extends string>(services: Pick<Services, 'troubles'>, system: OutsideSystem<Trouble>, trouble: NoInfer<Trouble>): boolean {
    return services.troubles.take(system.name, trouble);
}
