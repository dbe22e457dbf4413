import { startSimulator } from './server';

const PORT = Number(process.env.PORT ?? 8088);

try {
  const simulator = await startSimulator({ port: PORT });
  console.log(`\n  模拟器 / Simulator: ${simulator.address}\n`);
  const failed = await simulator.warmUp();
  const exceptions = failed.length > 0 ? ` except ${failed.join(', ')}` : '';
  console.log(`  All components are built${exceptions}. Ctrl+C ends.`);
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${PORT} is taken: choose another with PORT=… npm start` : error);
  process.exit(1);
}
