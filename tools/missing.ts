import { RouteTable } from '../app/root/routeTable';

/** Names the routes that still open the shared placeholder: those whose loader is `later`. */
const missing = Object.entries(RouteTable).filter(([, load]) => load.name === 'later');

for (const [name] of missing) console.log(name);
console.log(
  `${missing.length} of ${Object.keys(RouteTable).length} screens are still to be built.`,
);
