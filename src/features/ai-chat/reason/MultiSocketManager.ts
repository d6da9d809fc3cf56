import { config } from '#/core/settings/config';
import { clock } from '#/core/time/clock';

const PING_INTERVAL = 50_000;
const OPEN = 1;

export type SocketClose = { code?: number; reason?: string };

type Entry = { ws: WebSocket; stopPing: () => void };

/** The open sockets of the app, by their stream keys. They outlive the screens that opened them. */
export class MultiSocketManager {
  private readonly sockets = new Map<string, Entry>();

  /** Settles when the socket opens or fails. `onClose` follows every close, and tells of an error before it. */
  createConnection(
    key: string,
    onFrame: (data: string) => void,
    onClose: (event: SocketClose, hadError: boolean) => void,
  ) {
    return new Promise<WebSocket>((resolve, reject) => {
      this.closeConnection(key);
      const ws = new WebSocket(`${config.socketHost}/ws/common/${encodeURIComponent(key)}/2/0`);
      let hadError = false;
      // By the time a replaced socket has closed, the key is its successor's.
      const leavePool = () => {
        if (this.sockets.get(key)?.ws === ws) this.cleanup(key);
      };
      ws.onopen = () => {
        this.closeConnection(key);
        const ping = () => this.sendMessage(key, { type: 100, page: 1, in_time: clock.now() });
        this.sockets.set(key, { ws, stopPing: clock.every(PING_INTERVAL, ping) });
        resolve(ws);
      };
      ws.onmessage = ({ data }) => onFrame(data);
      ws.onclose = (event) => {
        leavePool();
        onClose(event, hadError);
      };
      ws.onerror = (event) => {
        hadError = true;
        leavePool();
        reject(event);
      };
    });
  }

  sendMessage(key: string, value: unknown): boolean {
    const ws = this.sockets.get(key)?.ws;
    if (ws?.readyState !== OPEN) return false;
    ws.send(JSON.stringify(value));
    return true;
  }

  closeConnection(key: string) {
    const ws = this.sockets.get(key)?.ws;
    this.cleanup(key);
    ws?.close();
  }

  closeAll() {
    for (const key of [...this.sockets.keys()]) this.closeConnection(key);
  }

  getConnectionState(key: string): number | null {
    return this.sockets.get(key)?.ws.readyState ?? null;
  }

  private cleanup(key: string) {
    this.sockets.get(key)?.stopPing();
    this.sockets.delete(key);
  }
}
