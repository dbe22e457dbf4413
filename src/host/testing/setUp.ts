import { fakeHost } from './fakeHost';

// Modules may read the page request while they load, so a host is there before any of them.
fakeHost();

// Many tests have services fail, and each time the log says so.
jest.spyOn(console, 'info').mockImplementation();
