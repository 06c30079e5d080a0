import type { StoreEnhancer } from '@reduxjs/toolkit';
import { inspectorHost } from '@/platform/inspector';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { INSPECTOR_URL, type Report } from './protocol';

export type InspectorPlugin = (client: InspectorClient) => void;

const CLIENT_ID_KEY = 'inspectorClientId';
/** Reports that wait for the connection; a host that never answers must not fill the memory. */
const MOST_WAITING = 200;

/** Tells the inspector on the developer's computer what the app does. Without an inspector, reports are dropped. */
export class InspectorClient {
  /** Set by the store plug-in, for whoever wants to hand it a store. */
  storeEnhancer?: StoreEnhancer;

  private readonly redact: (text: string) => string;
  private readonly observers: ((report: Report) => void)[] = [];
  private storage?: KeyValueStore;
  private name = 'App';
  private device = 'unknown device';
  private socket?: WebSocket;
  /** Undefined once the connection has opened or failed. */
  private waiting?: string[] = [];

  /** Every text of every report passes through `redact` before it leaves the app. */
  constructor(redact: (text: string) => string) {
    this.redact = redact;
  }

  setStorageHandler(storage: KeyValueStore): this {
    this.storage = storage;
    return this;
  }

  configure({ name }: { name: string }): this {
    this.name = name;
    return this;
  }

  setUpPlatform(): this {
    this.device = inspectorHost.device;
    return this;
  }

  addPlugin(plugin: InspectorPlugin): this {
    plugin(this);
    return this;
  }

  connect(): this {
    this.open().catch(() => this.giveUp());
    return this;
  }

  /** Lets one plug-in add to what another reports. */
  onReport(observer: (report: Report) => void): void {
    this.observers.push(observer);
  }

  report(report: Report): void {
    if (!this.socket && !this.waiting) return;
    const message = this.encode(report);
    if (this.socket) this.socket.send(message);
    else if (this.waiting && this.waiting.length < MOST_WAITING) this.waiting.push(message);
    for (const observer of this.observers) observer(report);
  }

  private encode(report: Report): string {
    return JSON.stringify(report, (_, value) => (typeof value === 'string' ? this.redact(value) : value));
  }

  /** Tells this installation from others across restarts. */
  private async getClientId(): Promise<string> {
    const saved = await this.storage?.getItem(CLIENT_ID_KEY);
    if (saved) return saved;
    const id = Math.random().toString(36).slice(2, 6);
    await this.storage?.setItem(CLIENT_ID_KEY, id);
    return id;
  }

  private async open(): Promise<void> {
    const clientId = await this.getClientId();
    const socket = new WebSocket(INSPECTOR_URL);
    socket.onopen = () => {
      const hello = this.encode({ type: 'hello', name: this.name, device: this.device, clientId });
      for (const message of [hello, ...(this.waiting ?? [])]) socket.send(message);
      this.socket = socket;
      this.waiting = undefined;
    };
    socket.onclose = () => this.giveUp();
  }

  private giveUp(): void {
    this.socket = undefined;
    this.waiting = undefined;
  }
}
