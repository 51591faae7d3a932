namespace Common.Characters.Roster;

/// <summary>One place in the row of dolls: it holds a card, waits for its doll to come back, or can get a new one.</summary>
public sealed class VisualDollID : Component
{
    /// <summary>The player has pressed this place.</summary>
    public event Action<VisualDollID>? OnClickID;

    /// <summary>The player has pressed the face of the place's doll while she is on the floor.</summary>
    public event Action<int>? OnAwayClicked;

    int away;

    /// <summary>The button that shows while the place has no card.</summary>
    public required Button Shadow { get; init; }

    /// <summary>The sign that a new doll can be made here.</summary>
    public required Node AddMark { get; init; }

    /// <summary>The outline of a head for an empty place, and the face of the doll that is on the floor.</summary>
    public required Node Silhouette { get; init; }
    public required AvatarVisualComponent Away { get; init; }

    public int ID => Node.SiblingIndex;

    public bool IsEmpty { get; private set; } = true;

    public void Click()
    {
        if (IsEmpty) OnClickID?.Invoke(this);
        else OnAwayClicked?.Invoke(away);
    }

    /// <summary>Marks the place as taken by a card.</summary>
    public void OffDoll() => (Shadow.Node.Active, IsEmpty) = (false, false);

    /// <summary>Marks the place as empty, so that it can be chosen for a new doll.</summary>
    public void OnDollShadow() => Show(isEmpty: true);

    /// <summary>Shows the face of the place's doll while she is on the floor.</summary>
    public void ShowActiveDollShadow(int doll)
    {
        Show(isEmpty: false);
        away = doll;
        Away.SetParams(doll);
    }

    protected override void OnCreate() => Shadow.Clicked += Click;

    void Show(bool isEmpty)
    {
        IsEmpty = isEmpty;
        Shadow.Node.Active = true;
        AddMark.Active = Silhouette.Active = isEmpty;
        Away.Node.Active = !isEmpty;
    }
}
