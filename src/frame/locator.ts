/** A service is asked for by its class; an abstract class stands for what has several makers. */
// biome-ignore lint/suspicious/noExplicitAny: a class with any constructor arguments
export type ServiceKey<Service> = abstract new (...args: any[]) => Service;

const makers = new Map<ServiceKey<unknown>, () => unknown>();
const made = new Map<ServiceKey<unknown>, unknown>();

/** One instance for the whole app, made when it is first asked for. */
export function registerSingle<Service>(key: ServiceKey<Service>, make: () => Service): void {
  makers.set(key, () => {
    const service = make();
    made.set(key, service);
    return service;
  });
}

/** A new instance at each request, for holders that live as long as their page. */
export function registerFactory<Service>(key: ServiceKey<Service>, make: () => Service): void {
  makers.set(key, make);
}

export function get<Service>(key: ServiceKey<Service>): Service {
  if (made.has(key)) return made.get(key) as Service;
  const make = makers.get(key);
  if (!make) throw new Error(`${key.name} is not registered.`);
  return make() as Service;
}
