import { installMissing, run } from './install.mjs';

await installMissing();
console.log('Starting the simulator …');
run('node', ['--import', 'tsx', 'simulator/start.ts']);
