using System.Diagnostics;
using SkiaSharp;
using Tests.Engine;

namespace Tests.Common.Characters;

public class DollLifeTests
{
    [Fact]
    public void A_waiting_doll_never_does_the_same_thing_twice_running()
    {
        var host = Stage.Start();
        var doll = host.Scene.Root.AddDoll(-1);
        var moves = doll.Node.Require<PersonageAnimationController>();
        moves.SetIdleAnimation(PersonagePosition.STAY, false, false);
        var seen = new List<string>();
        Track? last = null;
        for (var i = 0; i < 120 * 60; i++)
        {
            host.Step();
            if (doll.Doll.Playing() != last) seen.Add((last = doll.Doll.Playing())!.Animation);
        }
        Assert.True(seen.Count > 25);
        Assert.DoesNotContain(seen.Zip(seen.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Who_is_lifted_while_sitting_down_stays_lifted()
    {
        var host = Stage.Start();
        var doll = host.Scene.Root.AddDoll(-1);
        var moves = doll.Node.Require<PersonageAnimationController>();
        doll.Run(moves.SetStartSitAnimation(PersonagePosition.SIT, false, false));
        host.Run(0.5f);
        Assert.Equal("sit_down", doll.Doll.Playing()!.Animation);
        moves.SetDragAnimation(PersonageDragDirection.STAY, 1);
        host.Run(3);
        Assert.Equal("hang_still", doll.Doll.Playing()!.Animation);
    }

    [Fact]
    public void Nobody_interrupts_the_narrator_but_dolls_always_exclaim()
    {
        var host = Stage.Start();
        Assert.True(VoicePlayer.Play(VoiceType.ON_3D_FLOOR_CABINET_ENTRY, 0) > 0);
        Assert.Equal("narrator-20", Sound.Voices[0].Clip.Name);
        Assert.Equal(0, VoicePlayer.Play(VoiceType.ON_DRAG));
        Assert.True(ExclamationPlayer.Play(ExclamationType.HELLO) > 0);
        Assert.True(ExclamationPlayer.Play(ExclamationType.LAUGH) > 0);
        Assert.Equal(3, Sound.Voices.Count);
        host.Run(20);
        Assert.Equal(0, VoicePlayer.Play(VoiceType.ON_3D_FLOOR_CABINET_ENTRY, 3));
        Assert.True(VoicePlayer.Play(VoiceType.ON_DRAG) > 0);
    }

    [Fact]
    public void Pictures_fill_the_bubble()
    {
        using var picture = Picture.From(SKImage.Create(new(100, 100)));
        var emoji = new EmojiReactionData(Reaction.Hot, picture);
        var bubble = Stage.Start().Scene.Root.Add("Bubble").Add(new EmojiReaction { OnePictureScale = 2 });
        bubble.Show([emoji, emoji]);
        Assert.Equal([(-0.75f, 1.5f), (0.75f, 1.5f)], Shown());
        bubble.Show([emoji]);
        Assert.Equal([(0, 2)], Shown());
        bubble.Show([new EmojiReactionData(Reaction.Cold)]);
        Assert.Empty(Shown());
        var cone = new EmojiReactionData(Reaction.None, Picture.Load("doll/props/ice-cream-1"));
        bubble.Show([cone, cone]); // its picture is mostly an empty rim around the grip
        Assert.All(Shown(), cone => Assert.True(cone.Item2 > 2));

        (float, float)[] Shown() => [.. bubble.Node.Children.Where(node => node.Active).Select(node => (node.X, node.Scale.X))];
    }

    [Fact]
    public void A_cup_appears_in_the_hand_and_goes_again()
    {
        var host = Stage.Start();
        host.Scene.Root.Add("Camera").Add(new Camera());
        var doll = host.Scene.Root.AddDoll(-1, new(0, -2), size: 1);
        doll.Doll.Speed = 0;
        var props = doll.Node.Require<DollPropsController>();
        var before = Photo();
        props.SetProps(ActivityType.BOTTLE, 0);
        var drinking = Photo();
        props.SetProps(ActivityType.DECANTER, 2);
        Assert.NotEqual(drinking, Photo());
        props.RemoveProps();
        Assert.NotEqual(before, drinking);
        Assert.Equal(before, Photo());

        byte[] Photo()
        {
            host.Step();
            using var image = host.Picture();
            using var pixels = image.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }

    [Fact]
    public void The_shadow_of_a_lifted_doll_stops_where_the_floor_ends()
    {
        var host = Stage.Start();
        var doll = host.Scene.Root.Add("Doll", new(0, -3));
        var ground = doll.Add("Shadow", new(0, 0.1f));
        ground.Add(new Sprite());
        ground.Add(new AwatarShadowController { MaxYPosition = -1 }).Show(true);
        doll.Position = new(2, 3);
        host.Run(0.1f);
        Assert.Equal(new(2, -1), ground.WorldPosition);
        doll.Position = new(3, -2);
        host.Run(0.1f);
        Assert.Equal(new(3, -1.9f), ground.WorldPosition);
    }

    [Fact]
    public void Twelve_dressed_dolls_are_cheap()
    {
        var host = Stage.Start();
        for (var i = 0; i < 12; i++)
        {
            var doll = host.Scene.Root.AddDoll(ReadyDolls.Look(i), new(i, 0));
            doll.Node.Require<PersonageAnimationController>().SetWalkAnimation();
        }
        host.Run(2);
        var best = double.MaxValue;
        for (var i = 0; i < 300; i++)
        {
            var start = Stopwatch.GetTimestamp();
            host.Step();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Assert.InRange(best, 0, 1);
    }
}
