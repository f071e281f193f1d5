/*
 * Describes one recorded angle, whose numeric status is a set of flags, so several states can hold
 * at the same time.
 */
import type { StreamType } from './StreamType';

/** One recorded angle of a recording. */
export type PublishEventStream = {
  streamType: StreamType;
  cameraId?: string | null;
  /** Bits of `PublishEventStreamStatus`. */
  status?: number | null;
  /** 0 means muted. */
  internalMicVolume?: number | null;
};

/**
 * Apart from 0, each value is one bit: 10 means Uploaded and Encoded together (2 + 8). Test it
 * with a bitwise and, not with equality.
 */
export enum PublishEventStreamStatus {
  Unknown = 0,
  Uploading = 1,
  Uploaded = 2,
  Encoding = 4,
  Encoded = 8,
  AudioMuxing = 16,
  AudioMuxed = 32,
  Error = 64,
  ScheduledOnDevice = 128,
  ManualUploadRetry = 256,
  ManualUploadRequested = 512,
  SourceUploadsSaved = 1024,
  OfflineDuringRecording = 2048,
  VideoInterrupted = 4096,
  VideoDurationIssue = 8192,
  RebootDuringRecording = 16384,
  LowUploadSpeed = 32768,
}
