using Walks;

namespace Look;

/// <summary>Records a sound, a tune, a running scene or a whole game as a WAV file, or as a picture of its tones over time.</summary>
static class Listener
{
    const string ScenePrefix = "scene:", GamePrefix = "game:";

    public static int Record(Options options)
    {
        var host = Stage.Open(options);
        using var recorder = new SoundRecorder();
        if (options.Scene.StartsWith(ScenePrefix))
        {
            host.Start(options.Scene[ScenePrefix.Length..]).Run(options.Seconds);
            foreach (var step in Script.Read(options.Script)) step.Play(host);
        }
        else if (options.Scene.StartsWith(GamePrefix))
        {
            var game = WalkThrough.Of(options.Scene[GamePrefix.Length..]);
            Console.WriteLine(game.Run(game.Begin(options.Seed, day: options.Day)));
        }
        else if (SoundClip.Find(options.Scene) is { } clip) Play(clip);
        else
        {
            Console.Error.WriteLine($"Nothing sounds like \"{options.Scene}\".");
            return 1;
        }
        if (options.Output.EndsWith(".png")) Spectrogram.Save(options.Output, recorder.Frames);
        else recorder.Save(options.Output);
        Console.WriteLine($"{recorder.Frames.Count / 2 / 44100f:0.00} s, usually {recorder.UsualLoudness:0.0} dB, at most {recorder.Loudness:0.0} dB, peak {recorder.Peak:0.0} dB");
        return 0;
    }

    /// <summary>Plays a clip to its end; a short loop twice, so that its seam can be heard.</summary>
    static void Play(SoundClip clip)
    {
        const float frame = 1 / 60f;
        Sound.Play(clip, loop: clip.IsLoop);
        for (var left = clip.Length * (clip.IsLoop && clip.Length < 10 ? 2 : 1) + 0.1f; left > 0; left -= frame) Sound.Advance(frame);
    }
}
