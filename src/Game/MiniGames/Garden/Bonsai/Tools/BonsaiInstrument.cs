using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>
/// A tool that the child leads. Its picture turns and is squeezed on a node of its own, while the tool itself only moves.
/// </summary>
sealed class BonsaiInstrument : Component
{
    const int InFront = 60;

    /// <summary>The foot of scissors, which lean on their handles.</summary>
    static readonly Vector2 leaning = new(0.9f, -1.3f);

    public required BonsaiInstrumentType Type { get; init; }
    public required Node Graphics { get; init; }

    /// <summary>The way from the tool's middle to the point that works, or to where its water falls.</summary>
    public Vector2 Tip { get; init; }

    /// <summary>The way from the tool's middle to where it touches the table.</summary>
    public Vector2 Foot { get; init; }

    /// <summary>How far to the right of the tools' usual place the tool stands, in units.</summary>
    public float Aside { get; set; }

    /// <summary>The greatest distance from a touch to one of the <see cref="Targets"/> for which the tool then comes.</summary>
    public float Near { get; set; } = 0.7f;

    /// <summary>Returns the places where the tool is needed now. If the child touches one of them, the tool comes to its finger.</summary>
    public Func<IEnumerable<Vector2>> Targets { get; set; } = () => [];

    public DragToZone DragToZone => field ??= Node.Require<DragToZone>();

    public DragNDrop2D DragNDrop => DragToZone.DragNDrop;

    public static BonsaiInstrument AddTo(Node parent, BonsaiInstrumentType type, string[] pictures, Vector2 size,
        Vector2 tip = default, float lean = 0)
    {
        var node = parent.Add(type.ToString());
        node.Add(new SortingGroup { SortingOrder = InFront });
        node.Add(new BoxCollider(size.X, size.Y));
        var graphics = node.Add("Graphics");
        graphics.Rotation = lean;
        for (var i = 0; i < pictures.Length; i++) Art.Put(graphics, pictures[i], order: i);
        DragToZone.AddTo(node).DragNDrop.KeepsGrip = true;
        var foot = ArtPoints.Has(Art[pictures[0]], "stands") ? Art.Point(pictures[0], "stands") : leaning;
        var shadow = Art.Put(node, "tool-shadow", foot, order: -2);
        shadow.Node.Scale = new(size.X / 2, 1);
        node.Add(new DraggableShadow(shadow));
        var tool = node.Add(new BonsaiInstrument { Type = type, Graphics = graphics, Tip = tip, Foot = foot });
        node.Add(new ComesToFinger(_ => tool.Targets().Any(tool.IsNear)) { Offset = -tip });
        return tool;
    }

    /// <summary>Whether the finger is near a place.</summary>
    public bool IsNear(Vector2 place) => Vector2.Distance(place, Camera.Main!.ToWorld(Pointer.Position)) < Near;

    /// <summary>Waits until the child lets go of the tool.</summary>
    public async Task WaitForDrop()
    {
        var isDropped = false;
        void Hear() => isDropped = true;
        DragNDrop.OnEndDrag += Hear;
        await Delay.Until(() => isDropped);
        DragNDrop.OnEndDrag -= Hear;
    }
}
