// Runs the unit tests. Arguments go to Jest: `npm run unit -- wifi`.
import { runJest } from './jest.mjs';

runJest(process.argv.slice(2));
