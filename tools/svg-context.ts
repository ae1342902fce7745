/** A canvas context that writes down as SVG what it is told to paint, so that clips can be looked at without a browser. */
import { paint, svgOf } from './painter'

class Path {
  d = ''
  moveTo(x: number, y: number): void {
    this.d += `M${x} ${y}`
  }
  lineTo(x: number, y: number): void {
    this.d += `L${x} ${y}`
  }
  quadraticCurveTo(...points: number[]): void {
    this.d += `Q${points.join(' ')}`
  }
  bezierCurveTo(...points: number[]): void {
    this.d += `C${points.join(' ')}`
  }
  closePath(): void {
    this.d += 'Z'
  }
  addPath(path: Path): void {
    this.d += path.d
  }
}

const painted = new Map<string, string>()
/**
 * Paints each id once and keeps the base64 text, so a picture drawn many times is rendered a
 * single time.
 */
function pictureOf(id: string): string {
  let data = painted.get(id)
  if (!data) painted.set(id, (data = paint(svgOf(id)).render().asPng().toString('base64')))
  return `data:image/png;base64,${data}`
}

interface Painted {
  readonly id?: string
  readonly width: number
  readonly height: number
  readonly context?: SvgContext
}
/**
 * Numbers clips, gradients and filters across all contexts. One context's text can be nested in
 * another's by drawImage, so a counter per context would make their ids collide.
 */
let definitions = 0

export class SvgContext {
  static readonly Path = Path
  /** What is written down for a picture. */
  static pictureOf = pictureOf
  /** Stands for the canvas elements that the painter makes for itself; filters leave the picture as it is. */
  static canvas(): object {
    // The returned object is the context's own canvas, so a width set on it is the one drawImage
    // later reads, and its context property is how drawImage tells it from a picture with an id.
    const context = new SvgContext()
    return Object.assign(context.canvas, { context, getContext: () => context })
  }

  readonly canvas = { width: 0, height: 0 }
  globalAlpha = 1
  fillStyle: string | { id: string } = '#000'
  strokeStyle: string | { id: string } = '#000'
  lineWidth = 1
  shadowColor = 'transparent'
  shadowBlur = 0
  shadowOffsetX = 0
  shadowOffsetY = 0
  private body = ''
  private matrix = [1, 0, 0, 1, 0, 0]
  private readonly open: number[] = []
  private groups = 0

  svg(): string {
    return this.body
  }
  setTransform(...matrix: number[]): void {
    this.matrix = matrix
  }
  getTransform(): { a: number; b: number; c: number; d: number } {
    const [a, b, c, d] = this.matrix as [number, number, number, number]
    return { a, b, c, d }
  }
  clearRect(): void {}
  getImageData(): object {
    return { data: [], width: 0, height: 0 }
  }
  putImageData(): void {}
  /**
   * Sets aside the count of clip groups open so far and starts at zero, so that the matching
   * restore closes only the clips made in between. Two clips after a save give two closing tags.
   * Matrix and styles are not kept here.
   */
  save(): void {
    this.open.push(this.groups)
    this.groups = 0
  }
  restore(): void {
    this.body += '</g>'.repeat(this.groups)
    this.groups = this.open.pop() ?? 0
  }
  /**
   * The group opened here stays open until restore. It carries no transform itself, because add
   * puts the full matrix on each thing and the clip outline has its own.
   */
  clip(path: Path): void {
    const id = `c${definitions++}`
    this.body += `<clipPath id="${id}"><path d="${path.d}" transform="matrix(${this.matrix})"/></clipPath><g clip-path="url(#${id})">`
    this.groups++
  }
  drawImage(picture: Painted, x: number, y: number, width = picture.width, height = picture.height): void {
    if (picture.context) {
      // A canvas 100 wide drawn at width 50 gives scale 0.5, applied to both axes.
      const scale = width / picture.width
      this.add(`<g transform="translate(${x} ${y}) scale(${scale})">${picture.context.svg()}</g>`)
    } else this.add(`<image width="${width}" height="${height}" xlink:href="${SvgContext.pictureOf(picture.id!)}"/>`)
  }
  fill(path: Path): void {
    this.add(`<path d="${path.d}" fill="${this.style(this.fillStyle)}"/>`)
  }
  stroke(path: Path): void {
    const style = `stroke="${this.style(this.strokeStyle)}" stroke-width="${this.lineWidth}"`
    this.add(`<path d="${path.d}" fill="none" ${style} stroke-linecap="round" stroke-linejoin="round"/>`)
  }
  createLinearGradient(x1: number, y1: number, x2: number, y2: number): object {
    return this.gradient('linear', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`)
  }
  createRadialGradient(_x0: number, _y0: number, _r0: number, x: number, y: number, r: number): object {
    return this.gradient('radial', `cx="${x}" cy="${y}" r="${r}"`)
  }

  /**
   * Stops arrive after the gradient is handed out, so its markup is put together only when style
   * calls text.
   */
  private gradient(kind: string, place: string): object {
    const id = `g${definitions++}`
    const stops: string[] = []
    return {
      id,
      addColorStop: (ratio: number, colour: string) => stops.push(`<stop offset="${ratio}" stop-color="${colour}"/>`),
      text: () =>
        `<${kind}Gradient id="${id}" gradientUnits="userSpaceOnUse" ${place}>${stops.join('')}</${kind}Gradient>`,
    }
  }
  /**
   * Writes a gradient's definition into the body as a side effect. Callers finish this before add
   * appends the shape, so the definition stands ahead of its use and never inside the shape's
   * group.
   */
  private style(style: string | { id: string; text?: () => string }): string {
    if (typeof style === 'string') return style
    this.body += style.text?.() ?? ''
    return `url(#${style.id})`
  }
  /**
   * The shadow sits on the outer group, outside the matrix, so its offsets and blur are not scaled
   * with the shape, as on a canvas. A shadowBlur of 8 becomes a deviation of 4.
   */
  private add(thing: string): void {
    let shadow = ''
    if (this.shadowColor !== 'transparent') {
      const id = `s${definitions++}`
      this.body +=
        `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feDropShadow dx="${this.shadowOffsetX}" ` +
        `dy="${this.shadowOffsetY}" stdDeviation="${this.shadowBlur / 2}" flood-color="${this.shadowColor}"/></filter>`
      shadow = ` filter="url(#${id})"`
    }
    this.body += `<g${shadow}><g transform="matrix(${this.matrix})" opacity="${this.globalAlpha}">${thing}</g></g>`
  }
}
