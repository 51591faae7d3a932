namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// A vessel of oil, sauce or milk that was carried to the dish: it tips over it, pours, and vanishes. Its node is at the vessel's middle.
/// </summary>
sealed class SauceBlow : Component
{
    const float Height = 1.2f, MoveSeconds = 0.4f, TipSeconds = 0.5f, PourSeconds = 1, Swing = 0.4f;
    const int Depth = 90;

    public required string Picture { get; init; }
    public required Color Sauce { get; init; }

    /// <summary>The place from the vessel's middle over which the sauce runs.</summary>
    public required Vector2 Lip { get; init; }

    /// <summary>The angle of the tipped vessel, in degrees counter-clockwise.</summary>
    public required float Tilt { get; init; }

    public bool IsPouring { get; private set; }

    /// <param name="place">The place where the sauce lands, in the world.</param>
    /// <param name="flows">Called when the sauce lands.</param>
    public async Task Pour(Vector2 place, Action flows)
    {
        IsPouring = true;
        Node.WorldPosition = place;
        var vessel = Node.Add("Vessel");
        vessel.Scale = new(Product.Scale);
        vessel.Add(new Sprite(HealthyBarScene.Art[Picture], Depth));
        var spout = vessel.Add("Spout", Lip).Add(new Spout { Color = Sauce, Width = 0.13f, Splashes = false });
        var above = place + new Vector2(0, Height) - Lip.Turned(Tilt) * Product.Scale;
        var aside = new Vector2(Swing, 0);
        await vessel.MoveTo(above - aside, MoveSeconds).With(Ease.OutCubic);
        await vessel.TurnTo(Tilt, TipSeconds).With(Ease.InOutSine);
        spout.Open(Node, Depth - 1, () => place.Y);
        flows();
        await vessel.MoveTo(above + aside, PourSeconds / 2).With(Ease.InOutSine);
        await vessel.MoveTo(above - aside, PourSeconds / 2).With(Ease.InOutSine);
        spout.Close();
        await vessel.TurnTo(0, TipSeconds).With(Ease.InOutSine);
        await vessel.ScaleTo(0, 0.3f).With(Ease.InBack);
        vessel.Destroy();
        IsPouring = false;
    }
}
