/** The URNs that are being polled: each by one worker at most. */
export class WorkerRepo {
  private readonly urns = new Set<string>();

  start(urn: string): void {
    this.urns.add(urn);
  }

  stop(urn: string): void {
    this.urns.delete(urn);
  }

  has(urn: string): boolean {
    return this.urns.has(urn);
  }
}
