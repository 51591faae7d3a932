using Game.MiniGames.Salon.Barber;

namespace Walks.Salon;

/// <summary>
/// The whole visit to the barber, from the cape to a new hairstyle in two colours, with the barber's own steps in between.
/// </summary>
sealed class Barber : WalkThrough
{
    const int Pink = 1, Blue = 3;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.BARBER;
    protected override bool IsAdmired => true;
    public override int Reward => 20;

    static Guest Guest => World.Scene!.Root.GetBelow<Guest>()!;

    static MainGameController Visit => MainGameController.Instance!;

    protected override void Play(Child child)
    {
        child.Drag(Take(child, "cape-folded"), Guest.On(new(0, 60)));
        child.Find("HairsApply");
        child.Wait(1);
        var screen = new Vector2(Screen.Width, Screen.Height);
        child.Host.Drag(screen * new Vector2(0.7f, 0.5f), screen * new Vector2(0.27f, 0.5f), 0.4f);
        child.Wait(1.5f);
        child.Tap("HairsApply");

        child.Tap("Shampoos2");
        Treat(child, "shampoo-0");
        if (child.Habit == Habit.RubsOn) child.PlayAlong(until: () => Visit.barberIterationIndex > BarberIteration.Washed);
        else foreach (var tool in (string[])["shower", "dryer"]) Treat(child, tool);
        PutInCurlers(child);

        child.Tap($"Dyes{Pink}");
        child.Rub(UnderBrush(child, -110), new(2.6f, 6), 4, Take(child, "brush"));
        child.Tap($"Dyes{Blue}");
        var before = SpritesRepository.GetTextureCount(CollectionType.Hair);
        for (var round = 0; round < 6 && World.Scene!.Root.Find("brush") != null; round++)
        {
            child.Rub(UnderBrush(child, 80), new(4.6f, 7.6f), 5, Take(child, "brush"));
            child.Wait(child.Habit == Habit.Trembles ? 9 : 3.5f); // her swipe stops at other hair, of which a strand stays white
        }
        child.Wait(2);
        var photos = SpritesRepository.GetTextureCount(CollectionType.Hair);
        child.Expect(photos == Math.Min(30, before + 1), $"{photos - before} photos have come into the collection");
        child.AwaitScene(Scenes.IterationBarber);
        child.AwaitWinPanel();
        var (hair, dye) = HairDye.Split(SaveManager.GetSkinVariant(Visit.currentDollSkin).Skins[(int)LookEntry.Hair]);
        child.Expect(hair.EndsWith($"hair_{Visit.hairNewIndex}") && Visit.hairNewIndex > 0, $"she goes home with {hair}");
        var colours = Enumerable.Range(0, HairDye.Places.Count).Select(cell => dye![cell]).Distinct().Order();
        child.Expect(colours.SequenceEqual([Pink, Blue]), $"her hair has the colours {string.Join(", ", colours)}");
    }

    /// <summary>Moves a tool over her hair until the step is done, and watches the barber.</summary>
    static void Treat(Child child, string what)
    {
        var (visit, step) = (World.Scene, Visit.barberIterationIndex);
        var hair = Guest.On(new(0, -120), "Hair");
        for (var round = 0; round < 6 && Visit.barberIterationIndex == step; round++) child.Rub(hair, new(7.4f, 6), 4, Take(child, what));
        child.PlayAlong(() => Visit.barberIterationIndex != step); // on a slow computer a drop may be left, at which the hand points
        AwaitNext(child, visit);
    }

    static void PutInCurlers(Child child)
    {
        var visit = World.Scene;
        foreach (var place in (int[])[4, 2, 0, 5, 1, 3]) // from the right: a curler stays at the first free place that it touches
        {
            child.Drag(child.Find($"Curlers{place}"), child.Find($"Curler place {place}"));
            child.Wait(0.8f);
        }
        var colours = Visit.GetCurlerData().Select(curler => curler.color).Distinct().Count();
        child.Expect(colours == 6, $"the six curlers have {colours} colours");
        AwaitNext(child, visit);
    }

    static void AwaitNext(Child child, Scene? visit) =>
        child.Await(() => World.Scene != visit && World.Scene!.Name == nameof(Scenes.Barber) && !Child.IsScreenCovered, "next visit");

    /// <summary>A node at the place where the finger has to be for the brush to touch her head.</summary>
    static Node UnderBrush(Child child, float x) =>
        World.Scene!.Root.Add("Hand", Guest.Doll.BoneToWorld("head", new(x, -130)) - Take(child, "brush").Require<Sponge>().Grip);

    /// <summary>Waits for a tool on the stage, not for its sign.</summary>
    static Node Take(Child child, string tool)
    {
        Sprite? found = null;
        child.Await(() => (found = World.Scene!.Root.AllBelow<Sprite>(inactiveToo: false)
            .FirstOrDefault(sprite => sprite.Node.Name == tool)) != null, tool);
        return found!.Node;
    }
}
