interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A rectangle on the screen, y growing downwards; the edges are kept as they are given. */
export class Rect implements Edges {
  constructor(
    readonly left: number,
    readonly top: number,
    readonly right: number,
    readonly bottom: number,
  ) {}

  /** Touching an edge from inside counts as contained. */
  contains(other: Edges): boolean {
    return (
      this.left <= other.left &&
      this.top <= other.top &&
      this.right >= other.right &&
      this.bottom >= other.bottom
    );
  }

  getWidth() {
    return Math.abs(this.right - this.left);
  }

  getHeight() {
    return Math.abs(this.bottom - this.top);
  }

  getCenter() {
    return { x: this.left + this.getWidth() / 2, y: this.top + this.getHeight() / 2 };
  }
}
