namespace Game.Reception.Arcade.Dancing;

/// <summary>What the lights know of the tune.</summary>
static class ArcadeMusic
{
    /// <summary>Seconds from one beat to the next.</summary>
    public const float Beat = 60f / 122;
}
