namespace Game.MiniGames.Seasons.Candy;

/// <summary>Draws the parts of a candy, and asks for one after the other. An outline shows where the next one belongs.</summary>
sealed class RandomItem : Component
{
    /// <summary>
    /// The greatest distance from the middle of its outline at which a part may be let go: almost anywhere over the candy.
    /// </summary>
    public const float Offset = 4.5f;

    const int RandomCount = 12;
    const float SettleSeconds = 0.5f;
    const int OutlineOrder = 90;

    static readonly StageArt art = WinterCandyScene.Art;
    static readonly Color outline = Color.Hex("#E8356A");

    readonly List<ContentItem> contentList = [];
    readonly List<Sprite> parts = [];
    int itemIndex;

    /// <summary>What the parts play when another one joins them.</summary>
    public required ToyPiano Piano { get; init; }

    /// <summary>The candy has all its parts.</summary>
    public event Action? Finish;

    /// <summary>A part of this shape is needed next.</summary>
    public event Action<Type>? NeedType;

    /// <summary>The shape that is asked for now.</summary>
    public Type CurentType { get; private set; }

    /// <summary>The outline of the part that is asked for, where it has to be dropped.</summary>
    public DragZoneObject? Point { get; private set; }

    /// <summary>The colour of the cream, which covers the ends of the sticks.</summary>
    public Color Cream { get; set; }

    /// <summary>The parts that are on the candy already.</summary>
    public IReadOnlyList<Sprite> Parts => parts;

    public void InitRandom()
    {
        ContentItem[] all = [.. ContentItem.All];
        Chance.Shuffle(all);
        contentList.AddRange(all.Take(RandomCount));
        NextItem();
    }

    public void NextItem()
    {
        if (itemIndex > contentList.Count - 1)
        {
            CurentType = Type.None;
            Finish?.Invoke();
            return;
        }
        var item = contentList[itemIndex++];
        Point = Outline(item);
        CurentType = item.Type;
        NeedType?.Invoke(item.Type);
    }

    DragZoneObject Outline(ContentItem item)
    {
        var zone = DragZoneObject.AddTo(Node, item.SetPosition, new CircleCollider(1));
        (zone.Node.Rotation, zone.Node.Scale) = (item.Turn, new(item.Size));
        var ghost = art.Put(zone.Node, item.PictureOf(0), order: OutlineOrder);
        ghost.Tint = Color.White.WithAlpha(0.3f);
        StrokedOutline.AddAround(ghost, 0.06f, outline, OutlineOrder + 1);
        ghost.Node.Add<Breathing>();
        return zone;
    }

    /// <summary>Puts a part on the candy. It moves from where it was let go into its place.</summary>
    /// <param name="from">The place in the world where the part was let go.</param>
    public void Create(int kind, Vector2 from)
    {
        var item = contentList[itemIndex - 1];
        var part = art.Put(Node, item.PictureOf(kind), Node.FromWorld(from), 1 + 2 * item.Depth);
        part.Node.Scale = new(item.Size);
        parts.Add(part);
        AudioController.PlaySound("sfx_figure_set");
        part.Node.TurnTo(item.Turn, SettleSeconds);
        part.Node.MoveLocalTo(item.SetPosition, SettleSeconds).With(Ease.OutBack).OnDone(() => Settle(part.Node, item));
        NextItem();
    }

    void Settle(Node part, ContentItem item)
    {
        Particles.Show(Effects.Puff, part.WorldPosition);
        part.PunchScale(new Vector2(0.1f, -0.08f), 0.4f, 3);
        Piano.Greet(part);
        if (!item.IsOnStick) return;
        var dab = art.Put(part, "dab", new(0, -1.4f), 2 + 2 * item.Depth);
        dab.Tint = Cream;
        dab.Node.Rotation = -item.Turn;
        dab.Node.ScaleTo(1, 0.3f).From(Vector2.Zero).With(Ease.OutBack);
    }
}
