/*
 * Joins two cream bottles to one line. The first bottle works on the line and on the process that
 * paints the cream, and when the line reports that it is finished, the second bottle is told so.
 * The line, the process and its surface have to be ready before the first bottle is made from
 * them.
 */
using Game.MiniGames.Salon.MakeUp;
using Game.MiniGames.Salon.Nails.Hand;
using Game.MiniGames.Salon.Nails.Prepare;
using Spares.MiniGames.Salon.MakeUp.Painting;
using Spares.MiniGames.Salon.Nails.Prepare;

namespace Yard.GameKit;

/// <summary>
/// Two bottles of the salon that no step of its games uses: one leaves cream along a line, the other disappears when the line is done.
/// </summary>
public sealed class CreamYard : Scene
{
    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#F2B79A") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        var art = HandAndNailController.Art;
        var place = Root.Add("CremaLine");
        art.Put(place, "cream-hint");
        var surface = art.Put(place, "cream-line", order: 1).Node.Add<PaintingTexture>();
        // The colours come from the same picture that the line's sprite shows.
        surface.SetColorMas(Picture.Load(art["cream-line"]));
        Vector2[] way = art.Points("cream-line", "way");
        // One more point is added, a unit to the right of the last, so the way must have at least
        // one point.
        var line = new CremaLineController([.. way, way[^1] + Vector2.UnitX]);
        var cream = new CremaProcess(line);
        cream.Init(surface);

        var bottle = MakeupScene.Art.Put(Root, "cream", new(-6, -3), order: 3).Node;
        bottle.Add<BoxCollider>();
        bottle.Add(new CremaBottleController(line, cream));
        var older = CremaBottle.AddTo(MakeupScene.Art.Put(Root, "cream", new(6, -3), order: 2).Node);
        // When the second bottle is done, it passes on the node at whose place the stars appear.
        older.actionFinish += at => Particles.Show(Effects.Stars, at.WorldPosition);
        line.finished += () => older.IndicatorFinished(PrepareProcess.CREMA_BOTTLE);
    }
}
