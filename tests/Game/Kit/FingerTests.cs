using Game.Kit.Fingers;
using Tests.Engine;

namespace Tests.Game.Kit;

public class FingerTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> told = [];

    public FingerTests() => host.Scene.Root.Add("Camera").Add<Camera>();

    Gesture Tap(string name) => Gesture.Tap(Vector2.Zero) with { OnComplete = () => told.Add(name) };

    Node[] Hands => [.. host.Scene.Root.AllBelow<Canvas>().SelectMany(canvas => canvas.Node.Children).Where(child => child.Name == "Hand")];

    [Fact]
    public void A_chain_plays_its_passes_and_ends_once()
    {
        var tutorial = new FingerTutorial(Tap("a"), Tap("b")) { Loops = 2 };
        tutorial.OnComplete += () => told.Add("end");
        tutorial.Play();
        host.Run(1);
        tutorial.NextStep();
        host.Run(6);
        Assert.Equal(["a", "b", "a", "b", "end"], told);
        Assert.False(Hands.Single().Active);
    }

    [Fact]
    public void Hands_are_lent_and_given_back()
    {
        for (var i = 0; i < 50; i++)
        {
            var hint = FingerTutorial.Repeat(Tap("never"));
            host.Run(0.1f);
            hint.Stop();
        }
        Assert.Single(Hands);
        var (first, second) = (FingerTutorial.Repeat(Tap("first")), FingerTutorial.Repeat(Tap("second")));
        first.Stop();
        first.Stop();
        host.Run(1.5f);
        Assert.Equal(["second"], told);
        Assert.True(second.IsPlaying);
        Assert.Equal(2, Hands.Length);
    }

    [Fact]
    public void The_hand_carries_from_the_thing_to_its_place_wherever_they_are()
    {
        var (item, place) = (host.Scene.Root.Add("Item", new(-3, 1)), host.Scene.Root.AddCanvas().Node.AddFrame("Place", new(400, 200)));
        FingerTutorial.Repeat(Gesture.DragNDrop(1, item, place.Node));
        host.Run(0.45f);
        Assert.InRange(Vector2.Distance(HeadlessHost.PlaceOf(Hands[0]), HeadlessHost.PlaceOf(item)), 0, 3);
        host.Run(1.15f);
        Assert.InRange(Vector2.Distance(HeadlessHost.PlaceOf(Hands[0]), HeadlessHost.PlaceOf(place.Node)), 0, 3);
    }
}
