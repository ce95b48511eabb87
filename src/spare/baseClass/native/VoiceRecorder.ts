/** Records what the reader says, and plays it, through the native shell. */
import { shell, timer } from '#engine';
import { ExternInterface } from '#game/baseClass/ExternInterface';
import { StoredVolumes } from '#game/spare/baseClass/StoredVolumes';
import { TimeManager } from '#game/spare/qv/utils/TimeManager';
import { Commands } from './Commands';

/** Between the end of one recording and the start of the next. */
const PAUSE = 3000;
/** Nobody says anything in less. */
const SHORTEST = { ms: 500, data: 1024 };

export class VoiceRecorder {
  private static isRecording = false;
  /** When the last recording began or ended. */
  private static changedAt = 0;

  /** Whether it could begin. */
  static startRecord(): boolean {
    const now = TimeManager.unixtime;
    if (VoiceRecorder.isRecording || now - VoiceRecorder.changedAt < PAUSE) return false;
    VoiceRecorder.isRecording = true;
    VoiceRecorder.changedAt = now;
    ExternInterface.call(Commands.CMD_RECORD_START);
    return true;
  }

  static stopRecord(complete?: (data: string) => void): void {
    if (!VoiceRecorder.isRecording) return;
    VoiceRecorder.isRecording = false;
    ExternInterface.call(Commands.CMD_RECORD_STOP, '', answer => {
      const data = String(answer);
      if (!complete || data.length < SHORTEST.data) return;
      const ms = TimeManager.unixtime - VoiceRecorder.changedAt;
      VoiceRecorder.changedAt += ms;
      if (ms >= SHORTEST.ms) complete(data);
    });
  }

  /** `complete` comes when the voice has been heard. */
  static playFile(data: string, complete: () => void): void {
    if (!shell()) return;
    const vol = StoredVolumes.talkVol || 0.1;
    ExternInterface.call(Commands.CMD_RECORD_PLAY, JSON.stringify({ vol, buf: data, data }), answer => {
      const seconds = Number(answer) > 0 ? Number(answer) : 0.001;
      timer.once(Math.floor(seconds * 1000), VoiceRecorder, complete);
    });
  }
}
