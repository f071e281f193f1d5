// Runs the unit tests. Arguments go to Jest: `npm run unit -- wifi`.
import { runJest } from './jest.mjs';

const args = process.argv.slice(2);
// In a full run the workers grow so large that they couldn't end within the time that Jest gives them.
if (args.length === 0) args.push('--workerIdleMemoryLimit=500MB');

runJest(args);
