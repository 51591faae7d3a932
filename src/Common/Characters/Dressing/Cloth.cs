namespace Common.Characters.Dressing;

/// <summary>One thing of the wardrobe. A tap puts it on.</summary>
public sealed class Cloth : Component
{
    public event Action<Cloth>? TapOn;

    public required TypeSetOnPersItems Type { get; init; }

    /// <summary>The exclusive doll that the thing belongs to.</summary>
    public required OriginalDollType PersonageType { get; init; }

    /// <summary>The thing's name in the art.</summary>
    public required string Name { get; init; }

    protected override void OnCreate() => Node.Require<Button>().Clicked += () => TapOn?.Invoke(this);
}
