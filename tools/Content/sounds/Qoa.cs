/*
 * Encode writes a file header and then frames of up to 5120 samples per channel, each with its own
 * header, the state of every channel's predictor and slices of 64 bits. BestSlice tries the scales
 * on copies of the channel's Predictor and keeps the copy that won, so the slices of a channel
 * must be encoded in the order of time. The predictor learns from the samples as they will be
 * heard, not from the exact ones, so that a reader who has only the steps can foretell the same
 * values.
 */
using System.Buffers.Binary;

namespace Content.Sounds;

/// <summary>
/// Writes sound as QOA: a fifth of the size of plain samples, quick to read, and exact in length, so loops stay without
/// a seam. Each sample is foretold from the last four; only how far it missed is stored, in three bits.
/// </summary>
public static class Qoa
{
    private const int SamplesPerSlice = 20, SlicesPerFrame = 256;

    /// <summary>
    /// Runs from 1, 7 and 21 up to 2048; the top four bits of a slice say which of the sixteen it
    /// uses.
    /// </summary>
    private static readonly int[] Scales = [.. Enumerable.Range(1, 16).Select(step => (int)Math.Round(Math.Pow(step, 2.75)))];
    private static readonly double[] Steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    /// <summary>The step that comes nearest to a miss of -8 to 8 scales.</summary>
    private static readonly int[] NearestStep = [7, 7, 7, 5, 5, 3, 3, 1, 0, 0, 2, 2, 4, 4, 6, 6, 6];

    /// <summary>
    /// The rounding matters: at scale 1 a step of 2.5 becomes 3, where the default would round to
    /// the even 2 and the encoder would learn other values than a reader.
    /// </summary>
    private static readonly int[][] Misses =
        [.. Scales.Select(scale => Steps.Select(step => (int)Math.Round(step * scale, MidpointRounding.AwayFromZero)).ToArray())];

    public static byte[] Encode(Sound sound)
    {
        short[][] channels = [.. (sound.IsMono ? [sound.Left] : new[] { sound.Left, sound.Right }).Select(Whole)];
        var predictors = channels.Select(_ => new Predictor()).ToArray();
        var length = sound.Left.Length;
        var bytes = new List<byte>(length);
        Add32(bytes, 0x716F6166); // "qoaf"
        Add32(bytes, (uint)length);

        for (var from = 0; from < length; from += SlicesPerFrame * SamplesPerSlice)
        {
            var samples = Math.Min(SlicesPerFrame * SamplesPerSlice, length - from);
            var slices = (samples + SamplesPerSlice - 1) / SamplesPerSlice;
            // Eight bytes of header, then 16 of state and 8 for each slice per channel. Two full
            // channels make 4136, which fits the 16 bits that the header has for it.
            var size = 8 + channels.Length * (16 + 8 * slices);
            Add64(bytes, (ulong)channels.Length << 56 | (ulong)Sound.Rate << 32 | (ulong)samples << 16 | (uint)size);
            // The state goes out before the slices change it, as the first slice of the frame is
            // foretold from it.
            foreach (var predictor in predictors)
            {
                Add64(bytes, Packed(predictor.History));
                Add64(bytes, Packed(predictor.Weights));
            }
            for (var at = from; at < from + samples; at += SamplesPerSlice)
                for (var channel = 0; channel < channels.Length; channel++)
                    Add64(bytes, BestSlice(channels[channel].AsSpan(at, Math.Min(SamplesPerSlice, length - at)), ref predictors[channel]));
        }
        return [.. bytes];
    }

    /// <summary>Tries every scale and takes the one that comes nearest, while the weights stay small.</summary>
    private static ulong BestSlice(ReadOnlySpan<short> samples, ref Predictor predictor)
    {
        var (best, lowest, after) = (0ul, long.MaxValue, predictor);
        for (var scale = 0; scale < Scales.Length; scale++)
        {
            var (slice, error, trial) = ((ulong)scale, 0L, predictor);
            foreach (var sample in samples)
            {
                var foretold = trial.Foretell();
                var miss = (sample - foretold) / (double)Scales[scale];
                // Adding 8 makes an index from 0 to 16: a miss of 3 scales reads entry 11, which
                // is step 2, or 2.5 scales.
                var step = NearestStep[(int)Math.Round(Math.Clamp(miss, -8, 8), MidpointRounding.AwayFromZero) + 8];
                var heard = Math.Clamp(foretold + Misses[scale][step], short.MinValue, short.MaxValue);
                long off = sample - heard;
                error += off * off + trial.Strain;
                // The error never shrinks, so this scale has lost. On a tie the smaller scale
                // stays.
                if (error >= lowest)
                    break;
                trial.Learn(heard, Misses[scale][step]);
                slice = slice << 3 | (uint)step;
            }
            // A short last slice moves up to where a full one begins: 5 samples leave 15 places,
            // so it shifts by 45 bits.
            if (error < lowest)
                (best, lowest, after) = (slice << 3 * (SamplesPerSlice - samples.Length), error, trial);
        }
        predictor = after;
        return best;
    }

    private static short[] Whole(float[] samples) => [.. samples.Select(sample => (short)Math.Round(Math.Clamp(sample, -1, 1) * short.MaxValue))];

    /// <summary>
    /// Without the casts to ushort the sign bits of a negative value would overwrite the values
    /// packed above it.
    /// </summary>
    private static ulong Packed((int A, int B, int C, int D) values) =>
        (ulong)(ushort)values.A << 48 | (ulong)(ushort)values.B << 32 | (ulong)(ushort)values.C << 16 | (ushort)values.D;

    private static void Add32(List<byte> bytes, uint value)
    {
        Span<byte> four = stackalloc byte[4];
        BinaryPrimitives.WriteUInt32BigEndian(four, value);
        bytes.AddRange(four);
    }

    private static void Add64(List<byte> bytes, ulong value)
    {
        Add32(bytes, (uint)(value >> 32));
        Add32(bytes, (uint)value);
    }

    private struct Predictor()
    {
        public (int A, int B, int C, int D) History;
        public (int A, int B, int C, int D) Weights = (0, 0, -(1 << 13), 1 << 14);

        /// <summary>
        /// The shift divides the whole sum by 8192. With the starting weights this is 2 * D - C, a
        /// straight line: after 100 and 110 comes 120.
        /// </summary>
        public readonly int Foretell() =>
            History.A * Weights.A + History.B * Weights.B + History.C * Weights.C + History.D * Weights.D >> 13;

        /// <summary>Grows when the weights come near the end of their 16 bits.</summary>
        public readonly long Strain
        {
            get
            {
                var energy = (long)Weights.A * Weights.A + (long)Weights.B * Weights.B + (long)Weights.C * Weights.C + (long)Weights.D * Weights.D;
                var over = Math.Max(0, (energy >> 18) - 0x8FF);
                return over * over;
            }
        }

        public void Learn(int heard, int miss)
        {
            // The shift rounds down, so a miss of 0 to 15 changes no weight, while -1 already
            // counts as -1.
            var delta = miss >> 4;
            Weights.A += History.A < 0 ? -delta : delta;
            Weights.B += History.B < 0 ? -delta : delta;
            Weights.C += History.C < 0 ? -delta : delta;
            Weights.D += History.D < 0 ? -delta : delta;
            History = (History.B, History.C, History.D, heard);
        }
    }
}
