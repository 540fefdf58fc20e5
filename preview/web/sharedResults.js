/**
 * Metro reads a module's compiled code again for each screen that uses it, and keeps every copy. Here it finds
 * the copy that another screen holds already; nothing is kept that no screen holds.
 */
module.exports = class SharedResults {
  held = new Map();
  gone = new FinalizationRegistry((key) => this.held.get(key)?.output.deref() || this.held.delete(key));

  get(key) {
    const { output, ...result } = this.held.get(key.toString('hex')) ?? {};
    const shared = output?.deref();
    return shared ? { ...result, output: shared } : null;
  }

  set(key, { output, ...result }) {
    const name = key.toString('hex');
    this.held.set(name, { ...result, output: new WeakRef(output) });
    this.gone.register(output, name);
  }

  clear() {
    this.held.clear();
  }
};
