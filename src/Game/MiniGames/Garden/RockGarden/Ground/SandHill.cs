using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Ground;

/// <summary>A heap of sand that becomes smaller with each stroke of the leveler. When little is left, it vanishes.</summary>
sealed class SandHill : Component
{
    /// <summary>The time that a stroke counts for, so that it does the same at every frame rate.</summary>
    const float StrokeSeconds = 1f / 60;

    /// <summary>The percentage of levelling at which the rest vanishes by itself.</summary>
    const float Enough = 65;

    static readonly string[] sounds = ["rockgarden-heap-1", "rockgarden-heap-2", "rockgarden-heap-3"];

    static readonly ParticleEffect dust = new(Art["dust"])
    {
        Burst = 9, Seconds = 0.1f, Life = (0.4f, 0.8f), Source = ParticleSource.Ellipse, Area = new(2.2f, 0.5f), Speed = (0.8f, 2),
        Fan = 110, Gravity = new(0, -3),
        Size = (0.4f, 0.8f), SizeOverLife = [0.6f, 1, 1.2f], AlphaOverLife = [0.9f, 0.7f, 0],
    };

    bool isFirstSet = true;
    Tween? recolour;
    PlayingSound? sound;
    Color dustColor = Color.White;

    public event Action? OnSmoothed;

    public required SandHillType HillType { get; init; }
    public required IReadOnlyList<Sprite> SandHillSprites { get; init; }

    public bool IsSmoothed { get; private set; }

    public float SmoothedPercent => (2 - Node.Scale.X - Node.Scale.Y) / 2 * 100;

    public static SandHill AddTo(Node sand, SandHillType type, Vector2 place)
    {
        var (node, picture) = (sand.Add("Hill", place), $"hill-{(int)type + 1}");
        var order = OrderAt(place.Y);
        return node.Add(new SandHill
        {
            HillType = type,
            SandHillSprites = [Art.Put(node, picture, order: order), Art.Put(node, picture + "-light", order: order + 1)]
        });
    }

    /// <summary>Returns the sorting order at a height, so that near things are drawn in front.</summary>
    public static int OrderAt(float y) => 50 - (int)(y * 20);

    public void SetHillSpriteColor(IReadOnlyList<Color> colors, Color particles)
    {
        for (var i = 0; i < SandHillSprites.Count; i++) SandHillSprites[i].TintTo(colors[i], isFirstSet ? 0.01f : 0.3f);
        dustColor = particles;
        if (!isFirstSet && !IsSmoothed)
        {
            recolour?.Kill();
            recolour = new Drop { HeightAdd = new(0, 0.7f), Duration = 0.35f, Ease = Ease.InQuad }.Apply(Node).OnDone(() =>
            {
                Puff();
                recolour = Node.DoJelly();
            });
        }
        isFirstSet = false;
    }

    /// <summary>Whether the heap lay at a point of the world when it was whole: a finger that drums there goes on meaning it.</summary>
    public bool Covered(Vector2 place)
    {
        var foot = Node.WorldPosition;
        return SandHillSprites[0].WorldBounds.Contains(foot + (place - foot) * Node.Scale);
    }

    /// <summary>Makes the heap smaller by one stroke.</summary>
    public void Smooth(float power)
    {
        if (IsSmoothed) return;
        Node.Scale -= new Vector2(StrokeSeconds * power);
        Node.DoJelly();
        Puff();
        if (SmoothedPercent >= Enough) CompleteSmooth();
    }

    public void CompleteSmooth()
    {
        if (IsSmoothed) return;
        IsSmoothed = true;
        Node.Scale = Vector2.Zero;
        Puff();
        OnSmoothed?.Invoke();
        Node.Active = false;
    }

    void Puff()
    {
        sound?.Stop();
        sound = AudioController.PlaySound(Chance.Pick(sounds));
        Particles.Show(dust with { Colors = [dustColor, Color.Lerp(dustColor, Color.White, 0.5f)] }, Node.WorldPosition, order: 200);
    }
}
