namespace Common.Characters.Roster;

/// <summary>One place in the row of dolls: it holds a card, waits for its doll to come back, or can get a new one.</summary>
public sealed class VisualDollID : Component
{
    /// <summary>The player wants a doll here.</summary>
    public event Action<VisualDollID>? OnClickID;

    /// <summary>What shows while no card does; it can be pressed.</summary>
    public required Button Shadow { get; init; }

    /// <summary>Says that a new doll can be made here.</summary>
    public required Node AddMark { get; init; }

    /// <summary>Nobody's head, and in its place the face of the doll that is on the floor.</summary>
    public required Node Silhouette { get; init; }
    public required AvatarVisualComponent Away { get; init; }

    public int ID => Node.SiblingIndex;

    public bool IsEmpty { get; private set; } = true;

    public void Click() => OnClickID?.Invoke(this);

    /// <summary>A card lies on it.</summary>
    public void OffDoll() => (Shadow.Node.Active, IsEmpty) = (false, false);

    /// <summary>It can be chosen for a new doll.</summary>
    public void OnDollShadow() => Show(isEmpty: true);

    /// <summary>Its doll is on the floor.</summary>
    public void ShowActiveDollShadow(int doll)
    {
        Show(isEmpty: false);
        Away.SetParams(doll);
    }

    protected override void OnCreate() => Shadow.Clicked += Click;

    void Show(bool isEmpty)
    {
        IsEmpty = isEmpty;
        Shadow.Node.Active = true;
        Shadow.Enabled = AddMark.Active = Silhouette.Active = isEmpty;
        Away.Node.Active = !isEmpty;
    }
}
