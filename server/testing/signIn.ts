import {TestClient} from './TestClient';

type Server = {url: string};

/** Somebody at a device of their own, signed in. */
export async function signInTo({url}: Server, login: string): Promise<TestClient> {
    const client = new TestClient(url);
    await client.signIn(login);
    return client;
}

/** Demo people by their first names. */
export async function signInPeople<Name extends string>(server: Server, names: readonly Name[]): Promise<Record<Name, TestClient>> {
    const people = {} as Record<Name, TestClient>;
    for (const name of names) {
        people[name] = await signInTo(server, `${name}@example.com`);
    }
    return people;
}
