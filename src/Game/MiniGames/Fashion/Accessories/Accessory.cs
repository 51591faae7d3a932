namespace Game.MiniGames.Fashion.Accessories;

/// <summary>A look of one kind of accessory, by its number.</summary>
sealed record AccessoryInfo(AccessoryType AccessoryType, int Index);

/// <summary>An accessory of one shape in several looks, with the places for its stones.</summary>
sealed class Accessory : Component
{
    const float SetSeconds = 0.28f, BetweenStones = 0.11f;

    static readonly Vector2 touched = new(5.2f, 4);

    Sprite view = null!;
    Particles shine = null!;
    DefaultParams[] defaultParams = [];
    Routine? setting;

    public required AccessoryKind Kind { get; init; }

    /// <summary>The number of the first look; the others follow it.</summary>
    public required int FirstLook { get; init; }

    /// <summary>The names of the pictures, one for each look.</summary>
    public required IReadOnlyList<string> Pictures { get; init; }

    /// <summary>The decorations that suit the accessory.</summary>
    public required IReadOnlyList<DecorationData> DecorationsData { get; init; }

    /// <summary>The decoration that the accessory wears; null if there is none.</summary>
    public DecorationData? Decoration { get; private set; }

    public IEnumerable<Sprite> Stones => defaultParams.Select(place => place.SpriteRenderer);

    protected override void OnCreate()
    {
        Node.Add(new SortingGroup { SortingOrder = 10 });
        Node.Add(new BoxCollider(touched.X, touched.Y) { IsTrigger = true });
        FunTouchItem.AddTo(Node);
        var picture = Pictures[0];
        view = Workshop.Art.Put(Node, picture);
        shine = Node.Add("Shine").Add(new Particles(Glints.Shine, order: 2) { StartsByItself = false });
        shine.Node.Layer = 0;       // keeps the shine out of the photo
        var turns = ArtPoints.All(Workshop.Art[picture], "turns");
        defaultParams = [.. Workshop.Art.Points(picture, "slots").Select((place, i) =>
        {
            var stone = Node.Add("Stone" + i, place).Add(new Sprite { SortingOrder = 1 });
            (stone.Node.Rotation, stone.Node.Scale) = (-turns[i].X, new(turns[i].Y));
            return new DefaultParams(stone, stone.FlipX, stone.Node.Scale, stone.Node.Position, stone.Node.Rotation);
        })];
    }

    public bool Contains(AccessoryInfo info) =>
        info.AccessoryType == Kind.Type && info.Index >= FirstLook && info.Index < FirstLook + Pictures.Count;

    public void SetView(AccessoryInfo info) => view.Picture = Picture.Load(Workshop.Art[Pictures[info.Index - FirstLook]]);

    /// <summary>
    /// Sets the stones one after the other. A decoration that doesn't suit the accessory, or lacks stones for some places, is ignored.
    /// </summary>
    public void SetDecoration(DecorationData decoration)
    {
        if (!DecorationsData.Contains(decoration)) return;
        if (!decoration.FirstForAll && decoration.DecorationParams.Length != defaultParams.Length) return;
        ClearDecoration();
        Decoration = decoration;
        setting = Run(SetStones(decoration));
    }

    IEnumerator SetStones(DecorationData decoration)
    {
        for (var i = 0; i < defaultParams.Length; i++)
        {
            var stone = PutStone(decoration, i);
            var size = stone.Node.Scale;
            stone.Node.ScaleTo(size, SetSeconds).From(size * 2.2f).With(Ease.InQuad).OnDone(() => Click(stone));
            yield return Wait.Seconds(BetweenStones);
        }
        shine.Play();
    }

    Sprite PutStone(DecorationData decoration, int place)
    {
        var stone = defaultParams[place].SpriteRenderer;
        decoration.DecorationParams[decoration.FirstForAll ? 0 : place].SetSpriteRendererParams(stone);
        return stone;
    }

    /// <summary>Puts stones that are still on their way into their places at once, for a photo.</summary>
    public void FinishStones()
    {
        if (Decoration is not { } decoration) return;
        ClearDecoration();
        Decoration = decoration;
        for (var i = 0; i < defaultParams.Length; i++) PutStone(decoration, i);
        shine.Play();
    }

    static void Click(Sprite stone)
    {
        AudioController.PlaySound("accessory-stone");
        stone.Node.PunchScale(stone.Node.Scale * -0.18f, 0.25f, 4);
        Particles.Show(Glints.Click, stone.Node.WorldPosition, 20);
    }

    public void ClearDecoration()
    {
        setting?.Stop();
        shine.Stop();
        Decoration = null;
        foreach (var place in defaultParams) place.Reset();
    }

    sealed record DefaultParams(Sprite SpriteRenderer, bool FlipX, Vector2 LocalScale, Vector2 LocalPosition, float LocalRotation)
    {
        /// <summary>Takes the stone away, and restores what a decoration has changed at its place.</summary>
        public void Reset()
        {
            var node = SpriteRenderer.Node;
            node.KillTweens();
            (SpriteRenderer.Picture, SpriteRenderer.FlipX) = (null, FlipX);
            (node.Scale, node.Position, node.Rotation) = (LocalScale, LocalPosition, LocalRotation);
        }
    }
}
