/** Makes `Math.random` give the same numbers in every run. Journeys send it to the page, so it uses nothing outside. */
export function seedRandom(): void {
  const modulus = 2 ** 31 - 1;
  let state = 20_090_813;
  Math.random = () => {
    state = (state * 48_271) % modulus;
    return state / modulus;
  };
}
