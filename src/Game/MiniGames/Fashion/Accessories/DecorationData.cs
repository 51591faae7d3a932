namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The stone for one place of an accessory.</summary>
/// <param name="Sprite">The name of a picture of the workshop's art.</param>
sealed record DecorationParams(string Sprite)
{
    /// <summary>Whether the stone takes over flip, place and turn from its place; otherwise it has its own.</summary>
    public bool AcceptAccessoryParams { get; init; } = true;
    public bool FlipX { get; init; }
    public Vector2 LocalPosition { get; init; }
    public float LocalRotation { get; init; }

    /// <summary>The stone's own size; null takes over that of its place.</summary>
    public float? LocalScale { get; init; }

    public void SetSpriteRendererParams(Sprite sprite)
    {
        sprite.Picture = Picture.Load(Workshop.Art[Sprite]);
        if (LocalScale is { } scale) sprite.Node.Scale = new(scale);
        if (AcceptAccessoryParams) return;
        (sprite.FlipX, sprite.Node.Position, sprite.Node.Rotation) = (FlipX, LocalPosition, LocalRotation);
    }
}

/// <summary>A decoration for accessories: one stone for all places, or another one for each.</summary>
sealed record DecorationData(string Name, params DecorationParams[] DecorationParams)
{
    public static readonly DecorationData[] All =
    [
        Stone("heart"), Stone("star"), Stone("butterfly"), Stone("flower"),
        new("rainbow", [.. Enumerable.Range(0, 5).Select(i => new DecorationParams("stone-rainbow-" + i))]),
        Stone("drop"), Stone("pearls"), Stone("bow"), Stone("snowflake"), Stone("cherries"), Stone("moon"), Stone("leaf"),
    ];

    /// <summary>The decoration's picture in the panel.</summary>
    public string Icon => Workshop.Art[DecorationParams.Length == 1 ? DecorationParams[0].Sprite : "stone-" + Name];

    /// <summary>The price in diamonds for decorations that a feast sells; 0 for free ones.</summary>
    public int Price { get; init; }

    public string UniqueID => "accessory-stone-" + Name;

    public bool FirstForAll => DecorationParams.Length == 1;

    static DecorationData Stone(string name) => new(name, new DecorationParams("stone-" + name));
}
