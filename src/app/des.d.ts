/** The part of the cipher library that the app uses. Blocks are filled up as PKCS#7 says. */
declare module 'des.js' {
  interface Cipher {
    update(bytes: ArrayLike<number>): number[];
    final(): number[];
  }
  interface Options {
    type: 'encrypt' | 'decrypt';
    key: ArrayLike<number>;
    iv: ArrayLike<number>;
    padding?: boolean;
  }
  type CipherClass = { create(options: Options): Cipher };

  const des: {
    DES: CipherClass;
    CBC: { instantiate(cipher: CipherClass): CipherClass };
  };
  export default des;
}
