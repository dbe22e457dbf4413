import { startSimulator } from './server';

const PORT = Number(process.env.PORT ?? 8088);

try {
  const simulator = await startSimulator({ port: PORT });
  console.log(`\n  模拟器 / Simulator: ${simulator.address}\n`);
  await simulator.warmUp();
  console.log('  All components are built. Ctrl+C ends.');
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${PORT} is taken: choose another with PORT=… npm start` : error);
  process.exit(1);
}
