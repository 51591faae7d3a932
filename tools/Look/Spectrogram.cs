using SkiaSharp;

namespace Look;

/// <summary>Draws a sound: time to the right, ten octaves upwards from 20 Hz, loud tones bright.</summary>
static class Spectrogram
{
    const int Window = 4096, Height = 400, Width = 1200;
    const float Quietest = -90;

    public static void Save(string file, IReadOnlyList<float> frames)
    {
        using var picture = new SKBitmap(Width, Height);
        var parts = new Complex[Window];
        for (var x = 0; x < Width; x++)
        {
            var start = (int)((long)x * (frames.Count / 2) / Width) - Window / 2;
            for (var i = 0; i < Window; i++)
            {
                var at = 2 * (start + i);
                parts[i] = at < 0 || at >= frames.Count ? 0 : frames[at] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window));
            }
            Transform(parts);
            for (var y = 0; y < Height; y++)
            {
                var hertz = 20 * Math.Pow(2, 10.0 * (Height - 1 - y) / Height);
                var loudness = 20 * Math.Log10(parts[(int)(hertz * Window / 44100)].Magnitude * 4 / Window + 1e-9);
                var light = Math.Clamp(1 - loudness / Quietest, 0, 1);
                picture.SetPixel(x, y, SKColor.FromHsv((float)(260 - 220 * light), 90, (float)(100 * light)));
            }
        }
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// <summary>Fast Fourier transform in place.</summary>
    static void Transform(Span<Complex> x)
    {
        if (x.Length == 1) return;
        var half = x.Length / 2;
        var odd = new Complex[half];
        for (var i = 0; i < half; i++) odd[i] = x[2 * i + 1];
        for (var i = 0; i < half; i++) x[i] = x[2 * i];
        odd.CopyTo(x[half..]);
        Transform(x[..half]);
        Transform(x[half..]);
        for (var i = 0; i < half; i++)
        {
            var turned = Complex.FromPolarCoordinates(1, -Math.PI * i / half) * x[half + i];
            (x[i], x[half + i]) = (x[i] + turned, x[i] - turned);
        }
    }
}
