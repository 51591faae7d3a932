/*
 * Brings one slice after the other and lets each go to either free eye. The dragged item is then
 * hidden and a sprite on the eye takes its place. Once both lie there, each sprite starts its own
 * delayed fall, and the step passes without waiting for it.
 */
using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child lay a slice of cucumber on each eye, in any order. A while after the second one, both slip off.</summary>
sealed class LayCucumbers(Table table) : MakeupStep(table, MakeupSign.Cucumbers, lesson: 4)
{
    const float TimeToFall = 8;

    static readonly Vector2[] eyes = [new(-53, -92), new(53, -92)];

    protected override async Task Work()
    {
        var free = eyes.Select(eye => DragZoneObject.AddTo(Client.On(eye.X, eye.Y, "Eye"), default, radius: 0.85f, order: 30)).ToList();
        var laid = new List<Sprite>();
        // Counts tray items while the list of free eyes controls the end: with two eyes, items 4
        // and 5 are brought.
        for (var slice = 4; free.Count > 0; slice++)
        {
            var item = (await Bring(slice)).Require<DragToZone>();
            var eye = await BringToAny(item, free);
            free.Remove(eye);
            item.Node.Active = false;
            laid.Add(Lay(eye.Node.Parent!));
            Lesson.StopTutorial();
        }
        foreach (var slice in laid) slice.Run(Fall(slice.Node));
        Client.React("content");
        Pass();
    }

    static Sprite Lay(Node eye)
    {
        var slice = Art.Put(eye, "cucumber", order: 20);
        slice.Node.Scale = new(0.95f);
        slice.Node.PunchScale(0.25f, 0.5f, 4);
        AudioController.PlaySound("sfx_cucumbers");
        return slice;
    }

    static IEnumerator Fall(Node slice)
    {
        yield return Wait.Seconds(TimeToFall);
        slice.TurnBy(160, 2);
        slice.MoveYTo(-15, 2).With(Ease.InQuad);
        // The turn and the slide run together for two seconds, so the slice is hidden just as they
        // end.
        yield return Wait.Seconds(2);
        slice.Active = false;
    }
}
