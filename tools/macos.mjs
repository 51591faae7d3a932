// Checks on any system whether a Mac would start these files, by reading their headers.
import { readFileSync } from 'node:fs'

const program = 0xfeedfacf, severalPrograms = 0xcafebabe, arm64 = 0x0100000c
const signature = 0x1d, leastVersion = 0x32, leastVersionOnce = 0x24

/** The least macOS on which all programs and libraries among the files run. An error if Apple's own processors would refuse one. */
export function leastSystem(files) {
  let [least, found] = [0, 0]
  for (const file of files) {
    const data = readFileSync(file)
    for (const start of programsIn(data)) {
      found++
      const commands = commandsOf(data, start)
      if (data.readUInt32LE(start + 4) === arm64 && !commands.has(signature)) throw new Error(`${file} has no signature: macOS won't run it`)
      const version = commands.get(leastVersion) ?? commands.get(leastVersionOnce)
      least = Math.max(least, data.readUInt32LE(version + (commands.has(leastVersion) ? 12 : 8)))
    }
  }
  if (found === 0) throw new Error('There is no program for macOS')
  return `${least >> 16}.${least >> 8 & 255}`
}

function programsIn(data) {
  if (data.length < 32) return []
  if (data.readUInt32LE(0) === program) return [0]
  if (data.readUInt32BE(0) !== severalPrograms) return []
  return Array.from({ length: data.readUInt32BE(4) }, (_, i) => data.readUInt32BE(8 + 20 * i + 8))
}

function commandsOf(data, start) {
  const commands = new Map()
  for (let left = data.readUInt32LE(start + 16), at = start + 32; left > 0; left--, at += data.readUInt32LE(at + 4)) commands.set(data.readUInt32LE(at), at)
  return commands
}
