using Tests.Engine;
using Walks;

namespace Tests.Common.Kit;

public class HintTests
{
    readonly HeadlessHost host = new HeadlessHost().Start("Snack").Run(0.5f);

    bool IsShown(string hint) => host.Scene.Root.Find(hint) is { Active: true };

    /// <summary>The steps are: tap the teapot, add milk, stir, pick a fruit, carry the cookie.</summary>
    [Fact]
    public void Each_step_shows_its_hint_to_idle_hands_and_a_stroke_hides_it()
    {
        host.Run(1.3f);
        Assert.False(IsShown("Hand"));
        host.Run(0.5f);
        Assert.True(IsShown("Hand"));
        host.Drag(new Vector2(20, 20), new(120, 20), 0.2f);
        Assert.False(IsShown("Hand"));
        host.Run(2.1f);
        Assert.True(IsShown("Hand"));

        host.Tap("Teapot").Run(2.2f);
        Assert.False(IsShown("Hand"));
        var milk = host.Find("Milk");
        var home = milk.WorldPosition;
        host.Drag(HeadlessHost.PlaceOf(milk), new(300, 680)).Run(1);
        Assert.False(IsShown("Hand"));
        Assert.Equal(home, milk.WorldPosition);
        host.Run(2);
        Assert.True(IsShown("Hand"));
        host.Drag("Milk", "Cup").RunUntil(() => !milk.Active, 8).Run(2.5f);

        Assert.True(IsShown("MixHint"));
        var cup = HeadlessHost.PlaceOf(host.Find("Cup"));
        host.Drag(cup, cup + new Vector2(60, 40), 2.2f).Run(2.7f);
        Assert.False(IsShown("MixHint"));

        Assert.Equal(1, CountHopping(host));
        host.Tap("Fruits2").Tap("FruitsApply").Run(2.7f);
        Assert.Equal(0, CountHopping(host));
        Assert.True(IsShown("Hand"));
        PauseManager.SetPause(true);
        host.Run(3);
        Assert.False(IsShown("Hand"));
    }

    /// <summary>The hand neither waits for the taps to end nor comes and goes with them. The sun is only a toy.</summary>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.8f)]
    [InlineData(1.4f)]
    public void Who_taps_about_in_vain_sees_the_hand_as_soon_as_idle_hands_do(float pause)
    {
        var toy = host.Scene.Root.Add("Sun", new(-5, 3));
        toy.Add(new CircleCollider(1));
        FunTouchItem.AddTo(toy);
        var (seenAt, hidden) = (double.NaN, 0);
        host.Stepped += () =>
        {
            if (!host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any(hand => hand.Node.Find("Picture")!.Require<Image>().Tint.A > 0))
                hidden += double.IsNaN(seenAt) ? 0 : 1;
            else if (double.IsNaN(seenAt)) seenAt = Time.RealNow;
        };
        var start = Time.RealNow;
        for (var taps = 0; Time.RealNow < start + 6; taps++)
            host.Tap(taps % 2 == 0 ? new Vector2(20, 20) : HeadlessHost.PlaceOf(toy)).Run(pause);
        Assert.InRange(seenAt - start, 1.3, 1.8);
        Assert.Equal(0, hidden);
        host.Tap("Teapot");
        Assert.False(IsShown("Hand"));
    }

    /// <summary>Whoever goes back to an earlier step has still learned the later one.</summary>
    [Fact]
    public void Who_has_finished_a_lesson_is_helped_after_a_longer_pause()
    {
        FingerController Begin() => host.Scene.Root.Add(new FingerController("lesson", finishedFrom: 1));
        var lesson = Begin();
        foreach (var step in (int[])[0, 1, 0])
        {
            lesson.StartTutorial(step);
            lesson.StopTutorial();
        }
        host.Start("Snack");
        lesson = Begin();
        lesson.StartTutorial(0);
        host.Run(5.5f);
        Assert.False(IsShown("Hand"));
        host.Run(1.5f);
        Assert.True(IsShown("Hand"));
    }

    /// <summary>Counts how many fruits of the panel move within a second and a half.</summary>
    static int CountHopping(HeadlessHost host)
    {
        var fruits = host.Scene.Root.AllBelow<SelectableIdButton>().Select(button => button.Node).ToList();
        var rest = fruits.ConvertAll(HeadlessHost.PlaceOf);
        HashSet<int> moved = [];
        for (var frames = 90; frames > 0; frames--)
        {
            host.Step();
            moved.UnionWith(Enumerable.Range(0, fruits.Count).Where(i => Vector2.Distance(rest[i], HeadlessHost.PlaceOf(fruits[i])) > 5));
        }
        return moved.Count;
    }

    sealed class PutTwoOnPlates(PullPanel panel, IReadOnlyList<DragZoneObject> plates) : GuidedMission
    {
        public readonly List<PulledThing> Pulled = [];

        protected override async Task Play()
        {
            Pulled.Add(await Pull(panel, plates));
            Pulled.Add(await Pull(panel, [.. plates.Where(plate => plate != Pulled[0].Place)]));
            panel.Hide();
        }
    }

    sealed class Colour(CategoryBar bar) : GuidedMission
    {
        public readonly List<(int, int)> Chosen = [];

        protected override Task Play() => Choose(bar, (category, item) => Chosen.Add((category, item)));
    }

    /// <summary>The child only does what the hand shows.</summary>
    [Fact]
    public void The_hints_lead_through_a_panel_of_things_and_through_categories()
    {
        var host = Stage.Start();
        var root = host.Scene.Root;
        DragNDrop2DInputSystem.AddTo(root, root.Add("Camera").Add<Camera>());
        var canvas = root.AddCanvas().Node;
        var plates = new[] { DragZoneObject.AddTo(root, new(-5, 2)), DragZoneObject.AddTo(root, new(-3, -3)) };
        var sweets = new PutTwoOnPlates(
            PullPanel.AddTo(canvas, [.. Enumerable.Range(0, 12).Select(i => new ChoiceItem(i, "icons/cookie"))]), plates);
        var colour = new Colour(CategoryBar.AddTo(canvas, [new("icons/crown", [new(0, "icons/crown"), new(1, "icons/tulip")])]));
        var isOver = false;
        root.Add("Missions").Add(new MissionController(sweets, colour)).OnAllMissionsComplete += () => isOver = true;
        host.Step();
        new Child(host, seed: 1).PlayAlong(() => isOver);
        Assert.Equal(plates.ToHashSet(), sweets.Pulled.Select(thing => thing.Place).ToHashSet());
        Assert.NotEmpty(colour.Chosen);
    }

    [Fact]
    public void A_hand_never_points_at_what_is_covered()
    {
        var curtain = host.Scene.Root.AddCanvas(order: 500).Node.AddCurtain(Color.Black).Node;
        host.Run(3);
        Assert.DoesNotContain(host.Scene.Root.AllBelow<Finger>(inactiveToo: false), finger => finger.IsPressed);
        curtain.Destroy();
        host.RunUntil(() => host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any(finger => finger.IsPressed), 2);
    }
}
