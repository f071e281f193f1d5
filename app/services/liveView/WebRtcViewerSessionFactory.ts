/*
 * Keeps one viewer session per key in a map that the whole app shares through `instance()`. `get`
 * creates a session at the first request and returns that same object afterwards.
 */
import { logDebug } from '@/app/logging/logging';
import { AwsWebRtcViewerSession } from './AwsWebRtcViewerSession';

/** Whoever shows a live view, and whoever watches over it, find the same session under its key. */
export enum WebRtcViewerSessionKey {
  VerifyKivoAngle = 'verify-kivo-angle',
}

export class WebRtcViewerSessionFactory {
  private static readonly _instance = new WebRtcViewerSessionFactory();

  private readonly _map = new Map<string, AwsWebRtcViewerSession>();

  static instance() {
    return WebRtcViewerSessionFactory._instance;
  }

  /**
   * Looks without creating, unlike `get`, so asking leaves no session behind.
   */
  exists(key: string): boolean {
    return this._map.has(key);
  }

  get(key: string): AwsWebRtcViewerSession {
    const existing = this._map.get(key);
    if (existing) return existing;
    logDebug(`creating new WebRTC session for key: ${key}`, 'webrtc:viewer-session-factory');
    const session = new AwsWebRtcViewerSession(key);
    this._map.set(key, session);
    return session;
  }
}
