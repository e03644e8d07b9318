// The bundler turns an imported picture into a handle that expo-image takes as its `source`.
// The handle is a number on Android but an address in the browser, so pass it on and never test its type.
declare module "*.svg" {
  const source: number;
  export default source;
}

declare module "*.png" {
  const source: number;
  export default source;
}
