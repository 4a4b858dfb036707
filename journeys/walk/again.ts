/** Walks a finding again, and looks for a shorter way to it. */
import { closeCourse, type Course, openAlone, type Place } from './course';
import type { Finding } from './diary';
import { openPair } from './pair';
import type { Person } from './phone';
import { nameOf } from './rules';
import type { Step } from './steps';

export const openCourse = (place: Place, person: Person, phones: number): Promise<Course> =>
  phones === 2 ? openPair(place, person) : openAlone(place, person);

/** What the steps lead to now, if they still break a rule. */
export const walkAgain = async (
  place: Place,
  finding: Finding,
  steps = finding.steps,
): Promise<Finding | undefined> => {
  const course = await openCourse(place, finding, finding.phones);
  try {
    for (const [at, step] of steps.entries()) {
      const fault = await course.take(step);
      if (fault) return { ...finding, ...fault, steps: steps.slice(0, at + 1) };
    }
    return undefined;
  } finally {
    await closeCourse(course);
  }
};

/** Leaves out half of the steps, then quarters, down to single ones, as long as the rest leads to the same fault. */
export const shorten = async (
  found: Finding,
  tryWith: (steps: Step[]) => Promise<Finding | undefined>,
): Promise<Finding> => {
  let shortest = found;
  for (let size = Math.ceil(found.steps.length / 2); size >= 1; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let from = 0; from < shortest.steps.length - 1;) {
      const { steps } = shortest;
      // Without the last step nothing would happen.
      const to = Math.min(from + size, steps.length - 1);
      const shorter = await tryWith([...steps.slice(0, from), ...steps.slice(to)]);
      if (shorter && nameOf(shorter) === nameOf(found)) {
        shortest = shorter;
        console.log(`${shorter.steps.length} steps are enough`);
      } else from += size;
    }
  }
  return shortest;
};
