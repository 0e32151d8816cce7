/** The time for which a video is being watched without a pause. Open from the start. */
export class WatchStretch {
  private startTime = Date.now();

  open(): void {
    this.startTime ||= Date.now();
  }

  /** Its seconds, the begun one included; 0 when none was open. */
  close(): number {
    const seconds = this.startTime && Math.ceil((Date.now() - this.startTime) / 1000);
    this.startTime = 0;
    return Math.max(0, seconds);
  }
}
