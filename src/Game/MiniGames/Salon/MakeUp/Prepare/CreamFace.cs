/*
 * Runs in two phases: one bottle is dragged to three places in turn, then the smears left there
 * are rubbed in together. Each pass of the loop takes the reached place off the free list,
 * squeezes a dot there and swaps it for a smear. The smears gather in a list, which a single
 * rubbing process works on at the end.
 */
using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child put three dots of cream on the face, in any order, and rub them in.</summary>
sealed class CreamFace(Table table) : MakeupStep(table, MakeupSign.Cream, lesson: 6)
{
    static readonly Vector2[] places = [new(0, -60), new(-74, -44), new(74, -44)];

    protected override async Task Work()
    {
        var cream = (await Bring(7)).Require<DragToZone>();
        var home = cream.Node.WorldPosition;
        var smears = new List<PaintingTexture>();
        var free = places.Select(place =>
        {
            var dot = Client.On(place.X, place.Y, "Dot");
            Art.Put(dot, "dot-hint", order: 14);
            return DragZoneObject.AddTo(dot, default, new CircleCollider(0.9f));
        }).ToList();
        while (free.Count > 0)
        {
            var zone = await BringToAny(cream, free);
            // BringToAny offers only what is left in this list, so removing the reached place
            // prevents a second dot there and ends the loop after three.
            free.Remove(zone);
            Lesson.StopTutorial();
            var dot = zone.Node.Parent!;
            dot.Find("dot-hint")!.Destroy();
            await Squeeze(cream.Node, dot);
            // The count is read before the smear is added, so the pictures run smear-0, smear-1,
            // smear-2 in the order of laying, whichever places were chosen.
            smears.Add(Spread(dot, smears.Count));
            await cream.Node.MoveTo(home, 0.2f);
        }
        Table.Tray.ShowTray(false);
        Lesson.StartTutorial(7);
        await Fill(Client.Node.Add(new RubProcessModel(smears, RubKind.Clean, 80, "sfx_rub_cream_indicator")));
        Client.Look("");
        Client.React("joy", ExclamationType.SATISFIED);
        UI?.ShowRecipePanel(false);
        Pass();
        await Delay.Seconds(1);
    }

    static async Task Squeeze(Node bottle, Node place)
    {
        await bottle.MoveTo(place.WorldPosition, 0.2f);
        AudioController.PlaySound("sfx_apply_cream");
        var dot = Art.Put(place, "dot", order: 15).Node;
        // Starts from nothing, so that the dot swells while the bottle is squeezed.
        dot.Scale = default;
        bottle.PunchScale(0.07f, 1, 6);
        await dot.ScaleTo(0.66f, 1).With(Ease.Linear);
    }

    /// <summary>Replaces the dot by a smear that can be rubbed in.</summary>
    static PaintingTexture Spread(Node place, int variant)
    {
        place.Find("dot")?.Destroy();
        var smear = Art.Put(place, $"smear-{variant}", order: 15);
        // The same scale at which Squeeze leaves the dot, so the swap does not jump in size.
        smear.Node.Scale = new(0.66f);
        smear.Node.PunchScale(0.2f, 0.4f, 3);
        var surface = smear.Node.Add(new PaintingTexture { FinishShare = 0.7f });
        surface.CreateNewTexture();
        return surface;
    }
}
