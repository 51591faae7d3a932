using Tests.Engine.Storage;

namespace Tests.Framework;

public sealed class AudioTests : IDisposable
{
    const string Music = "Salon Music 1 Loop", Effect = "camera", Other = "star";

    readonly FreshData data = new();
    readonly List<string> heard = [];
    HeadlessHost host;

    public AudioTests() => host = Enter();

    static HeadlessHost Enter()
    {
        var host = new HeadlessHost();
        SceneList.Add("Hall", typeof(Hall));
        return host.Start("Hall");
    }

    public void Dispose() => data.Dispose();

    public sealed class Hall : Scene;

    public sealed class Ballroom : Scene
    {
        protected override void Build() => Root.Add(new RandomMusicPlayer(new SoundData(Music, IsLooped: true)));
    }

    Action Hear(string what) => () => heard.Add(what);

    static IEnumerable<string> Playing => Sound.Voices.Select(voice => voice.Clip.Name);

    [Fact]
    public void A_change_of_scenes_ends_effects_in_the_dark_and_lets_the_music_play_on()
    {
        var music = AudioController.PlayMusic(Music);
        var effect = AudioController.PlaySound(Effect, loop: true);
        SceneLoader.SwitchToScene("Hall");
        host.Run(0.4f);
        Assert.True(effect.IsPlaying);
        host.RunUntil(() => !effect.IsPlaying, 0.3f);
        Assert.True(music.IsPlaying);

        var refused = AudioController.Play(Effect).OnStop(Hear("given up")).Start();
        Assert.True(refused == null);
        host.RunUntil(() => !SceneLoader.IsLoadingLevel(), 5);
        Assert.True(AudioController.PlaySound(Effect).IsPlaying);
        host.Run(1.1f);
        Assert.Equal(["given up"], heard);
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void The_groups_have_their_loudness_and_only_saved_switches_survive_a_restart()
    {
        Assert.Equal([0.8f, 1, 0.3f, 1], AudioController.GetGroups().Select(group => group.VolumeMultiplierForStreams));
        Assert.Same(AudioController.GetGroup(StreamGroup.FX), AudioController.GetGroup((StreamGroup)4)); // damaged settings list fewer
        AudioController.Mute(true, save_prefs: true);
        AudioController.MuteStreams(StreamGroup.VOICE, true);
        AudioController.EnableMusic(false);
        host = Enter();
        Assert.True(AudioController.IsMuted());
        Assert.False(AudioController.IsEnabledSounds());
        Assert.Equal([false, false, true, false], AudioController.GetGroups().Select(group => group.IsMuted()));
    }

    [Fact]
    public void Sounds_with_pauses_play_in_order_and_tell_their_end_once()
    {
        string[] names = [Effect, Other, "drop"];
        var sound = AudioController.PlaySound(names, interval: 0.5f).OnComplete(Hear("complete")).OnStop(Hear("stop"));
        Assert.Empty(Playing);
        foreach (var name in names)
        {
            host.Run(0.45f);
            Assert.Empty(Playing);
            host.Run(0.1f);
            Assert.Equal([name], Playing);
            host.RunUntil(() => !Playing.Any());
        }
        host.Run(0.1f);
        Assert.Equal(["stop", "complete"], heard);
        Assert.True(sound == null);

        AudioController.Play("||1", Effect, "||0.5").Loops(2).OnComplete(Hear("twice")).Start();
        host.Run(2 * (1.5f + SoundClip.Find(Effect)!.Length) - 0.1f);
        Assert.DoesNotContain("twice", heard);
        host.Run(0.3f);
        Assert.Contains("twice", heard);
    }

    [Fact]
    public void Music_that_is_wanted_again_while_it_fades_out_plays_on()
    {
        var music = AudioController.PlayMusic(Music, 0.5f);
        host.Run(1);
        AudioController.StopSound(Music, 0.25f);
        host.Run(0.1f);
        var again = AudioController.PlayMusic(Music, 0.5f);
        host.Run(1);
        Assert.True(again == music && music.IsPlaying);
        Assert.Equal(0.5f, music.Volume());

        AudioController.PlayMusic("Salon Music 8 Loop");
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void The_next_scene_with_the_same_track_lets_it_play_on()
    {
        var salon = new SoundData(Music, IsLooped: true);
        host.Scene.Root.Add(new RandomMusicPlayer(salon));
        host.Run(3);
        host.Start("Hall");
        host.Scene.Root.Add(new RandomMusicPlayer(salon));
        Assert.InRange(Assert.Single(Sound.Voices).Position, 2.9f, 3.5f);

        AudioController.PlayMusic("Salon Music 8 Loop");
        host.Run(1.1f);
        host.Start("Hall").Scene.Root.Add(new RandomMusicPlayer(salon));
        host.Run(0.5f);
        Assert.All(Sound.Voices, tune => Assert.InRange(tune.Volume, 0.4f, 0.6f)); // one tune fades in while the other fades out
        host.Run(0.6f);
        Assert.Equal([Music], Playing);
    }

    [Fact]
    public void A_scene_that_is_there_at_once_begins_with_its_music()
    {
        SceneList.Add("Ballroom", typeof(Ballroom));
        SceneLoader.SwitchToScene("Ballroom");
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("Ballroom"), 5);
        Assert.Equal([Music], Playing);
    }

    [Fact]
    public void A_pause_holds_all_sounds_except_those_that_ignore_it()
    {
        var held = AudioController.PlaySound(Effect);
        AudioController.Pause(true);
        var later = AudioController.PlaySound("drop");
        var click = AudioController.Play(Other).IgnorePause().OnComplete(Hear("click")).Start();
        host.Run(20);
        Assert.True(held.IsPlaying && later.IsPlaying && !click.IsPlaying);
        Assert.Equal(["click"], heard);
        AudioController.Pause(false);
        host.Run(5);
        Assert.True(held == null && later == null);
    }

    [Fact]
    public void Who_plays_sounds_by_himself_is_asked_and_told()
    {
        var group = AudioController.GetGroup(StreamGroup.FX);
        group.OnSoundPlayingRequest += (string? name, ref int count) => count += name == "own" ? 1 : 0;
        group.OnStopSound += (string? name, ref int count) => count += 2;
        Assert.Equal((true, false), (AudioController.IsSoundPlaying("own"), AudioController.IsSoundPlaying(Effect)));
        AudioController.PlaySound(Effect);
        Assert.Equal(3, AudioController.StopSound(Effect));
    }

    [Fact]
    [ExpectError("[no such sound] not found")]
    public void Who_waits_for_a_sound_that_does_not_exist_goes_on()
    {
        AudioController.Play("no such sound").OnComplete(Hear("complete")).OnStop(Hear("stop")).Start();
        Assert.Empty(heard);
        host.Run(0.1f);
        Assert.Equal(["complete", "stop"], heard);
    }

    [Fact]
    public void A_thing_sounds_at_its_own_pitch_and_falls_silent_with_it()
    {
        var bell = host.Scene.Root.Add("Bell").Add<AudioSource>();
        var once = AudioController.PlaySound(bell, Effect, complete: Hear("rung"));
        host.Run(once + 0.1f);
        Assert.Equal(["rung"], heard);
        Assert.Equal(once / 2, AudioController.PlaySound(bell, Effect, pitch: 2), 0.1f);
        AudioController.PlaySound(bell, [Effect, Other], interval: 0.5f, loop: true);
        bell.Node.Destroy();
        host.Run(0.1f);
        Assert.Empty(Playing);
    }

    [Fact]
    public void All_tunes_of_the_building_follow_each_other()
    {
        MainGameController.Instance!.PlayMusicLoop();
        host.Run(0.1f);
        var first = Assert.Single(Playing);
        host.Run(Sound.Voices[0].Clip.Length);
        Assert.NotEqual(first, Assert.Single(Playing));
    }
}
