/*
 * Builds the egg as a draggable ingredient and plays its cracking. The whole egg and its two
 * halves are made once, with the halves hidden; DropYolk swaps them and sends a yolk of its own
 * down to the given place. Its task ends when that yolk has landed and is gone, so the caller can
 * then show the one in the bowl.
 */
namespace Game.MiniGames.IceCream.Classic;

/// <summary>An egg as an ingredient: it cracks over the bowl, and the yolk drops in.</summary>
sealed class IceCreamEgg : Component
{
    const float CrackSeconds = 0.25f, DropSeconds = 0.25f, OpenAngle = 48;

    static readonly StageArt art = ClassicRecipe.Art;

    Node whole = null!, top = null!, low = null!;

    public Ingredient Ingredient => Node.Require<Ingredient>();

    public static IceCreamEgg AddTo(Node parent, Vector2 show, Vector2 hide)
    {
        var node = parent.Add("Egg");
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Carried });
        var shadow = art.Put(node, "egg-shadow");
        node.Add(new BoxCollider(1.8f, 2.2f));
        Ingredient.AddTo(node, new()
        {
            ShowPosition = show, HidePosition = hide, PourOffset = new(0, 0.9f), PourAngle = 14, IsLight = true,
        });
        node.Add(new DraggableShadow(shadow));
        return node.Add<IceCreamEgg>();
    }

    protected override void OnPlaced()
    {
        // The pictures are made only the first time, even if the node is placed again.
        if (whole != null) return;
        whole = art.Put(Node, "egg", order: 2).Node;
        (top, low) = (Half("egg-top"), Half("egg-low"));
        top.Active = low.Active = false;
    }

    /// <summary>Adds a half of the egg lying on its side, so that it opens downwards.</summary>
    Node Half(string picture)
    {
        // The joint is turned by the same 90 degrees as the picture, so that the half's offset
        // fits its lying position.
        var half = art.Put(Node, picture, art.Point(picture, "joint").Turned(90), 1).Node;
        half.Rotation = 90;
        return half;
    }

    /// <param name="to">The place where the yolk lands, in the world.</param>
    public async Task DropYolk(Vector2 to)
    {
        AudioController.PlaySound("classic-crack");
        // The whole egg turns to 90 degrees, where the halves already lie, so the swap doesn't
        // jump. The shake moves the parent node, so it doesn't disturb this turn, and takes
        // equally long.
        whole.TurnTo(90, CrackSeconds).With(Ease.InOutSine);
        await Node.ShakeRotation(9, CrackSeconds);
        (whole.Active, top.Active, low.Active) = (false, true, true);
        // The halves swing from 90 to 42 and 138 degrees. This isn't awaited, so the yolk falls
        // while they open.
        top.TurnTo(90 - OpenAngle, CrackSeconds).With(Ease.OutBack);
        low.TurnTo(90 + OpenAngle, CrackSeconds).With(Ease.OutBack);
        // The yolk hangs on the egg's parent, so that movements of the egg don't carry it along;
        // the egg must therefore have a parent.
        var yolk = art.Put(Node.Parent!, "yolk", Node.WorldPosition, IceCreamDepth.Things + 1);
        yolk.Node.Scale = new(0.5f, 0.8f);
        await yolk.Node.MoveTo(to, DropSeconds).With(Ease.InQuad);
        yolk.Node.Destroy();
    }
}
