namespace Game.Reception.Arcade.Dancing;

/// <summary>The tempo of the floor's tune, to which the lights keep.</summary>
static class ArcadeMusic
{
    /// <summary>Seconds from one beat to the next.</summary>
    public const float Beat = 60f / 122;
}
