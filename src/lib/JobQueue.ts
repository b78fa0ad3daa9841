type Job<T> = () => Promise<T> | T;

/** Runs asynchronous jobs one after another. A job that fails doesn't stop the queue. */
export class JobQueue {
  /** Number of pending and running jobs. */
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

  async whenIdle(): Promise<void> {
    while (this.size > 0) await this.last;
  }
}
