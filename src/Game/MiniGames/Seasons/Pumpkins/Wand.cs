namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>A magic wand, which cuts pumpkins. Its node is at its star.</summary>
sealed class Wand : Component
{
    /// <summary>The wand's speed, in units a second.</summary>
    const float Speed = 11;

    static readonly ParticleEffect sparks = new("effects/sparkle", "effects/star")
    {
        Rate = 40, Loops = true, Life = (0.3f, 0.6f), Speed = (0.5f, 1.6f), Size = (0.2f, 0.5f), Rotation = (0, 90), Gravity = new(0, -4),
        Colors = [Color.Hex("#FFF3A0"), Color.Hex("#FFD34D"), Color.White], SizeOverLife = [1, 0.8f, 0], StaysBehind = true,
    };

    protected override void OnCreate()
    {
        PumpkinScene.Art.Put(Node, "wand", order: PumpkinDepth.Wand);
        Node.Add(new Particles(sparks, PumpkinDepth.Wand + 1));
        Node.WorldPosition = new(5, 7);
    }

    /// <summary>Moves the wand to the outline, and once along all of it.</summary>
    /// <param name="outline">The points of the outline, in the world.</param>
    public async Task Follow(Vector2[] outline)
    {
        var way = Vector2.Distance(Node.WorldPosition, outline[0]);
        await Node.MoveTo(outline[0], Math.Clamp(way / 14, 0.12f, 0.5f)).With(Ease.InOutSine);
        AudioController.PlaySound("pumpkin-cut");
        var length = outline.Zip(outline.Skip(1), Vector2.Distance).Sum();
        await Node.MoveAlong(outline, Math.Clamp(length / Speed, 0.16f, 0.7f)).With(Ease.InOutSine);
    }

    public void Leave() => Node.MoveTo(new(5, 8), 0.6f).With(Ease.InSine).OnDone(Node.Destroy);
}
