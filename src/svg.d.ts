/** With the loader "dataurl": an address that holds the drawing itself. */
declare module '*.svg' {
  const address: string;
  export default address;
}
