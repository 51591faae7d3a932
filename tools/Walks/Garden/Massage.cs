/*
 * Plays a massage session through taps and checks the chair's state on the way. Play first warms
 * the back and uses one scent twice, because the progress after these steps is known, then mixes
 * warmth and kneading until the bar reports completion. Warm, Knead and Smell each tap an action
 * and then its target, and wait for the effect.
 */
using Game.MiniGames.Garden.Massage;
using Game.MiniGames.Garden.Massage.Panels;

namespace Walks.Garden;

/// <summary>An evening in the big chair: warmth, kneading and scents, as the child likes, until the doll is rested.</summary>
sealed class Massage : WalkThrough
{
    const int Warmth = 0, Kneading = 1, Scent = 2;

    public override Scenes Floor => Scenes.ReceptionFloor_4;
    public override CabinetType Entry => CabinetType.MASSAGE_ROOM;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var chair = child.Find("Chair").Require<Chair>();
        var bar = Bar;
        var isOver = false;
        // Subscribed before the first treatment, since the loop below ends only through this flag.
        bar.OnProgressComplete += () => isOver = true;

        Warm(child, ChairZoneType.Back, level: 3);
        child.Expect(chair.HeatingZones[(int)ChairZoneType.Back].CurrentSelectedLevel == 3, "the back isn't hot");
        var scent = child.Pick(Aroma.All.Length);
        Smell(child, scent);
        child.Expect(chair.Aroma == Aroma.All[scent], "another scent is in the air");
        var before = bar.Fill.Value;
        Smell(child, scent);
        // Exact equality is meant: repeating a scent must leave the bar untouched.
        child.Expect(bar.Fill.Value == before, "the same scent counted twice");
        child.Expect(MathF.Abs(before - 0.27f) < 0.01f, $"warmth and a scent make {before}");
        for (var use = child.Pick(4); !isOver; use++)
        {
            // Zones go round by four and warmth comes at every third use, so uses 0, 3, 6 and 9
            // warm zones 0, 3, 2 and 1. A zone whose air still plays is kneaded instead.
            var zone = (ChairZoneType)(use % 4);
            if (use % 3 == 0 && !chair.HeatingZones[(int)zone].Air.IsPlaying) Warm(child, zone, level: 1 + child.Pick(3));
            else Knead(child, zone);
        }
        child.AwaitWinPanel();
        child.Wait(2);
        child.Expect(!World.Scene!.Root.GetBelow<SelectActionChairPanel>()!.PanelMover.IsShown, "the panel came back after the end");
    }

    static MassageChairProgressBar Bar => World.Scene!.Root.GetBelow<MassageChairProgressBar>()!;

    static void Warm(Child child, ChairZoneType zone, int level)
    {
        child.Tap($"Action{Warmth}");
        child.Tap($"Zone{zone}");
        child.Wait(0.6f);
        // Choosing the zone and waiting can outlast the session, so the bar is read again before a
        // level is tapped.
        if (Bar.Fill.Value >= 1) return; // the doll is rested already
        // Buttons count from zero, levels from one: level 3 is Level2.
        child.Tap($"Level{level - 1}");
        child.Tap("LevelApply");
    }

    static void Knead(Child child, ChairZoneType zone)
    {
        child.Tap($"Action{Kneading}");
        child.Tap($"Zone{zone}");
        child.Wait(4);
    }

    static void Smell(Child child, int scent)
    {
        child.Tap($"Action{Scent}");
        child.Tap($"Aroma{scent}");
        child.Wait(2.2f);
    }
}
