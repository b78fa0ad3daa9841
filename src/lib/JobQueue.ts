type Job<T> = () => Promise<T> | T;

/** Runs jobs one after another, in the order in which they came. One that fails holds up none. */
export class JobQueue {
  /** The jobs that wait or run. */
  size = 0;
  private last: Promise<unknown> = Promise.resolve();

  add<T>(job: Job<T>): Promise<T> {
    const started = this.size > 0 ? this.last.then(job) : (async () => job())();
    this.size += 1;
    const settled = started.finally(() => {
      this.size -= 1;
    });
    this.last = settled.catch(() => undefined);
    return settled;
  }

  /** Settles once no job waits or runs. */
  async whenIdle(): Promise<void> {
    while (this.size > 0) await this.last;
  }
}
