// `npm run backend`: the test server by itself, for trying the app against it by hand.
import { DRIVER } from '../sign-in.ts';
import { Backend, CONTROL } from './backend.ts';

const port = Number(process.env['PORT'] || 4310);
const backend = new Backend();
await backend.start(port);
backend.identity.add(DRIVER.email, DRIVER.password);
console.log(`The test server answers at http://localhost:${port}; it is steered under ${CONTROL}.`);
console.log('The app finds it at port 4310 with: APP_SETTINGS=e2e/settings.json npm start');
console.log(`Whoever wants to sign in is ${DRIVER.email}, with the password ${DRIVER.password}`);
