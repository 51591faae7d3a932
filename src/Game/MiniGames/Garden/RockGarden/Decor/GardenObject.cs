using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Decor;

/// <summary>
/// A decoration that the child has pulled out of the panel. Dropped on the sand, it is shown on the nearest spot; anywhere else, it flies
/// back.
/// </summary>
sealed class GardenObject : Component
{
    const float BackSeconds = 0.35f;

    public required Picture Sprite { get; init; }
    public required IReadOnlyList<GardenObjectTarget> GardenObjectTargets { get; init; }

    public static Node Make(string picture, IReadOnlyList<GardenObjectTarget> targets)
    {
        var thing = new Node("Pulled") { Scale = new(0.8f) };
        thing.Add(new Sprite(picture, 260));
        thing.Add(new BoxCollider(1, 1));
        thing.Add(new DragNDrop2D { PickUpSound = "" });
        thing.Add<DragNDrop2DByTargets>();
        thing.Add<DraggableSortingGroup>();
        thing.Add(new GardenObject { Sprite = Picture.Load(picture), GardenObjectTargets = targets });
        return thing;
    }

    public void Begin() => Node.Require<DragNDrop2DByTargets>().SetTargets(GardenObjectTargets.Select(target => target.Drop2DTarget));

    /// <param name="start">The button from which the decoration came.</param>
    public void Drop(Node start)
    {
        var (place, reached) = (Node.Require<DragNDrop2D>().Goal, Node.Require<DragNDrop2DByTargets>().ReachedTarget);
        Node.Require<DragNDrop2D>().EnableDrag(false);
        if (reached == null && !Sand.Contains(place))
        {
            Node.MoveTo(Interface.PlaceFor(Node, Interface.PlaceOnScreen(start)), BackSeconds).With(Ease.InSine)
                .OnDone(() => Node.Active = false);
            return;
        }
        Node.Active = false;
        (GardenObjectTargets.FirstOrDefault(target => target.Drop2DTarget == reached)
            ?? GardenObjectTargets.MinBy(target => Vector2.Distance(target.Node.WorldPosition, place))!).CorrectDropObject(this);
    }
}
