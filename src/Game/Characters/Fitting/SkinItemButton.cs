namespace Game.Characters.Fitting;

/// <summary>A button with one thing to put on.</summary>
public sealed class SkinItemButton : Component
{
    bool isHidden;

    public required ItemType ItemType { get; init; }
    public required string Skin { get; init; }

    public event Action<ItemType, string>? OnSucceededClick;

    protected override void OnCreate() => Node.Require<Button>().Clicked += () => OnSucceededClick?.Invoke(ItemType, Skin);

    public void SetActiveIfNotHidden(bool active) => Node.Active = active && !isHidden;

    /// <summary>For good: it doesn't fit this doll.</summary>
    public void SetHiddenState()
    {
        isHidden = true;
        Node.Active = false;
    }
}
