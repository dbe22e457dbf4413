import { EventEmitter } from 'node:events';
import fs from 'node:fs';

const { watch } = fs;

/**
 * The bundler hears of a new folder and watches it a moment later. One that has gone by then, such as the scratch
 * folder of a build, would end the process. So the bundler hears instead that the folder has gone.
 */
export function allowGoneFolders() {
  Object.assign(fs, {
    watch(folder: string, options: fs.WatchOptions, listener: fs.WatchListener<string>) {
      try {
        return watch(folder, options, listener);
      } catch (error) {
        if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
        setImmediate(listener, 'rename', '.');
        const nothing = new EventEmitter();
        return Object.assign(nothing, { close: () => nothing.emit('close') });
      }
    },
  });
}
