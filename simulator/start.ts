import { HttpResponse, http } from 'msw';
import { setupWorker } from 'msw/browser';
export async function startSimulator() {
  const worker = setupWorker(
    http.get('https://www.ostrel.example/api/v2/x', () => HttpResponse.json({ marker: 'SIMULATOR_MARKER' })),
    http.get('http://192.168.4.1:8000/is-alive', () => HttpResponse.json({ ok: 1 })),
  );
  await worker.start({ onUnhandledRequest: 'bypass', quiet: true });
}
