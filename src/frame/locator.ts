/** A service is asked for by its class; an abstract class stands for what has several makers. */
// biome-ignore lint/suspicious/noExplicitAny: a class with any constructor arguments
export type ServiceKey<Service> = abstract new (...args: any[]) => Service;

const makers = new Map<ServiceKey<unknown>, () => unknown>();
const made = new Map<ServiceKey<unknown>, unknown>();

/** One instance for the whole app, made when it is first asked for. What lives as long as a page is made by the page. */
export function registerSingle<Service>(key: ServiceKey<Service>, make: () => Service): void {
  makers.set(key, make);
}

export function get<Service>(key: ServiceKey<Service>): Service {
  if (!made.has(key)) {
    const make = makers.get(key);
    if (!make) throw new Error(`${key.name} is not registered.`);
    made.set(key, make());
  }
  return made.get(key) as Service;
}
