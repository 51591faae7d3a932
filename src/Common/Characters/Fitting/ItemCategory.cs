namespace Common.Characters.Fitting;

/// <summary>The list of one kind of things.</summary>
public sealed class ItemCategory : Component
{
    public required ItemType Type { get; init; }

    public void Activate(bool on) => Node.Active = on;
}
