using Engine.Sound.Synth;

namespace Tests.Engine.Sound;

using Sound = global::Engine.Sound.Sound;

public sealed class PlayingTests : IDisposable
{
    const float Frame = 1 / 60f;

    public PlayingTests() => Sound.Reset();

    public void Dispose() => Sound.Reset();

    static SoundClip Clip(string name) => SoundClip.Find(name) ?? throw new ArgumentException($"No sound '{name}'");

    static void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Frame); frames > 0; frames--) Sound.Advance(Frame);
    }

    [Fact]
    public void A_sound_ends_on_time_without_a_device()
    {
        var ended = 0;
        var voice = Sound.Play(Clip("door"), pitch: 2);
        voice.Ended += () => ended++;
        Run(voice.Clip.Length / 2 - 0.05f);
        Assert.InRange(voice.TimeLeft, 0.03f, 0.07f);
        voice.Pause();
        Run(1);
        Assert.Equal((true, 0), (voice.IsPlaying, ended));
        voice.Resume();
        Run(0.1f);
        voice.Stop();
        Assert.Equal((false, 1), (voice.IsPlaying, ended));
        Assert.Empty(Sound.Voices);
    }

    [Fact, ExpectError("sound music/torn.json")]
    public void A_broken_file_is_a_moment_of_silence()
    {
        var pack = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Join(pack.CreateSubdirectory("music").FullName, "torn.json"), "{ \"parts\":");
        Assets.Mount(pack.FullName);
        Sound.Play(Clip("torn"));
        Run(0.2f);
        Assert.Empty(Sound.Voices);
        Assets.Unmount(pack.FullName);
        pack.Delete(recursive: true);
    }

    [Fact]
    public void A_pause_holds_all_but_the_exceptions_and_what_starts_later()
    {
        Voice held = Sound.Play(Clip("shower"), loop: true), free = Sound.Play(Clip("boil"), loop: true);
        Sound.PauseAll(free);
        var later = Sound.Play(Clip("pour"), loop: true);
        Run(0.5f);
        Assert.Equal((0, 0.5f, 0.5f), (held.Position, free.Position, later.Position), new Near());
        Sound.ResumeAll();
        Run(0.5f);
        Assert.Equal((0.5f, 1, 1), (held.Position, free.Position, later.Position), new Near());
    }

    sealed class Near : IEqualityComparer<(float, float, float)>
    {
        public bool Equals((float, float, float) a, (float, float, float) b) =>
            MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) + MathF.Abs(a.Item3 - b.Item3) < 0.01f;

        public int GetHashCode((float, float, float) x) => 0;
    }

    [Fact]
    public void A_crowd_of_sounds_stays_clean()
    {
        using var recorder = new SoundRecorder();
        var music = Sound.Play(Clip("menu"), loop: true);
        foreach (var name in (string[])["success", "star", "purchase", "door", "diamond", "splash", "sparkle", "confetti"])
            for (var i = 0; i < 5; i++)
            {
                Sound.Play(Clip(name), pitch: 1 + i * 0.1f);
                Run(0.06f);
                Assert.InRange(Sound.Voices.Count, 1, 24);
            }
        Assert.Contains(music, Sound.Voices);
        Assert.InRange(recorder.Frames.Max(MathF.Abs), 0.5f, 0.99f);
    }

    [Fact]
    public void The_same_effect_at_once_is_no_louder()
    {
        float Loudest(int times)
        {
            Sound.Reset();
            using var recorder = new SoundRecorder();
            for (var i = 0; i < times; i++) Sound.Play(Clip("camera"));
            Run(0.3f);
            return recorder.Frames.Max(MathF.Abs);
        }
        Assert.Equal(Loudest(1), Loudest(3), 3);
    }

    [Fact]
    public void Music_steps_back_for_a_voice()
    {
        using var recorder = new SoundRecorder();
        Sound.Play(Clip("salon"), loop: true);
        Run(2);
        var voice = Sound.Play(Clip("hello-1"), volume: 0.001f);
        Run(0.9f);
        double Loudness(float from, float to) =>
            Math.Sqrt(recorder.Frames.Skip((int)(from * 44100) * 2).Take((int)((to - from) * 44100) * 2).Average(x => (double)x * x));
        var during = Loudness(2.3f, 2.9f);
        Sound.Reset();
        Sound.Play(Clip("salon"), loop: true);
        var start = recorder.Frames.Count / 2 / 44100f;
        Run(3);
        Assert.Equal(0.6, during / Loudness(start + 2.3f, start + 2.9f), 0.05);
    }

    /// <summary>A click is a sharper bend in the curve than any in the sound itself.</summary>
    [Theory]
    [InlineData("shower")]
    [InlineData("machine-hum")]
    public void Neither_the_seam_of_a_loop_nor_a_stop_clicks(string name)
    {
        using var recorder = new SoundRecorder();
        var voice = Sound.Play(Clip(name), loop: true);
        Run(2.1f * voice.Clip.Length);
        voice.Stop();
        Run(0.3f);
        var x = recorder.Frames.Where((_, i) => i % 2 == 0).ToArray();
        var bends = x.Skip(2).Select((_, i) => MathF.Abs(x[i] - 2 * x[i + 1] + x[i + 2])).ToArray();
        Assert.InRange(bends.Max() / MathF.Sqrt(bends.Average(b => b * b)), 1, 6);
        Assert.Equal(0, x[^1], 3);
    }

    /// <summary>A device asks for many blocks at once, and the sound ends in the middle of them.</summary>
    [Fact]
    public void A_short_sound_does_not_begin_again_after_its_end()
    {
        var samples = new Samples([.. Enumerable.Repeat(0.5f, 600)], loops: false);
        var mixer = new Mixer();
        mixer.Add(new Channel(samples, 0, 1));
        var frames = new float[2 * 1024];
        mixer.Mix(frames);
        Assert.Equal(0.5f, frames[2 * 599], 3);
        Assert.Equal(0, frames.Skip(2 * 600).Max(MathF.Abs));
    }

    [Fact]
    public void A_recording_takes_the_place_of_a_voice_whatever_its_capitals()
    {
        var pack = Directory.CreateTempSubdirectory();
        File.WriteAllBytes(Path.Join(pack.CreateSubdirectory("voices/English").FullName, "Hello-1.WAV"), []);
        Assets.Mount(pack.FullName);
        Assert.Equal("voices/English/Hello-1.WAV", SoundClip.Find("hello-1", "English")!.Source.File);
        Assert.Equal("voices/English/Hello-1.WAV", SoundClip.Find("ex_hello_0", "English")!.Source.File); // a doll's name for it
        Assert.Equal("voices/hello-1.json", SoundClip.Find("HELLO-1", "Russian")!.Source.File);
        Assets.Unmount(pack.FullName);
        pack.Delete(recursive: true);
    }

    [Fact]
    public void Two_ways_to_say_hi_take_turns() =>
        Assert.Equal(["voices/hi-1.json", "voices/hi-6.json", "voices/hi-1.json"],
            Enumerable.Range(0, 3).Select(_ => SoundClip.Find("ex_hi_0")!.Source.File));

    [Fact]
    public void A_tune_that_starts_again_at_its_end_has_no_gap()
    {
        float[] Record(bool loop)
        {
            Sound.Reset();
            using var recorder = new SoundRecorder();
            var clip = Clip("menu");
            var voice = Sound.Play(clip, loop: loop);
            voice.Position = clip.Length - 1;
            voice.Ended += () => Sound.Play(clip);
            Run(2);
            return [.. recorder.Frames];
        }
        Assert.True(Record(loop: true).Zip(Record(loop: false)).Max(pair => MathF.Abs(pair.First - pair.Second)) < 0.01f);
    }

    [Fact]
    public void A_recording_can_be_read_back_and_a_broken_one_is_refused()
    {
        using var recorder = new SoundRecorder();
        Sound.Play(Clip("hello-1"));
        Run(0.5f);
        var file = Path.GetTempFileName();
        recorder.Save(file);
        var bytes = File.ReadAllBytes(file);
        File.Delete(file);
        var read = WavFile.Read(bytes, "hello");
        Assert.Equal(recorder.Frames.Count / 2, read.Left.Length);
        Assert.Equal(recorder.Frames[2 * 9000], read.Left[9000], 3);
        bytes[24] = bytes[25] = 0; // a rate of 0 samples a second
        Assert.Contains("hello", Assert.Throws<InvalidDataException>(() => WavFile.Read(bytes, "hello")).Message);
        Assert.Throws<InvalidDataException>(() => WavFile.Read("RIFF"u8, "hello"));
    }
}
