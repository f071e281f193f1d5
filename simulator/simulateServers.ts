import { setupServer } from 'msw/node';
import { sendingLikeThePhone } from '@/platform/network.web';
import { phone } from '@/platform/phone.web';
import { handlers } from './handlers';
import { simulator } from './simulator';

/** Called once at the top of a test file: each of its tests gets a new phone in a new world. */
export function simulateServers() {
  const server = setupServer(...handlers);
  beforeAll(() => {
    server.listen({ onUnhandledRequest: 'error' });
    globalThis.fetch = sendingLikeThePhone(fetch);
  });
  beforeEach(() => {
    phone.reset();
    simulator.reset();
  });
  afterAll(() => server.close());
  return simulator;
}
