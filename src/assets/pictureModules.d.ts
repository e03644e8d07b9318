// The bundler turns an imported picture into a handle that expo-image takes as its `source`.
declare module "*.svg" {
  const source: number;
  export default source;
}

declare module "*.png" {
  const source: number;
  export default source;
}
