/** Known to Node, but missing in its types. */
declare namespace WebAssembly {
  class Module {
    private readonly code: unknown;
  }
  class Memory {
    readonly buffer: ArrayBuffer;
  }
  class Instance {
    constructor(module: Module, imports: Record<string, object>);
    readonly exports: Record<string, unknown>;
  }
  function compile(code: Uint8Array): Promise<Module>;
}
