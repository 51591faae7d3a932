using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Indicators;

/// <summary>
/// Shows the wishes of dolls that are out of view, at places along the left and the right edge of the screen. A press on a wish leads to
/// the doll.
/// </summary>
public sealed class AvatarWishIndication : Component, IInitializer<IndicatorSpawnParams>
{
    readonly Dictionary<AvatarWishIndicatorCreator, Indicator> indicators = [];
    readonly Dictionary<Node, List<Node>> slotChilds = [];
    IndicatorSpawnParams _indicatorSpawnParams = null!;

    /// <summary>The component of the present floor.</summary>
    public static AvatarWishIndication? Instance { get; private set; }

    public static event Action<AvatarWishIndication>? OnCanvasReady;

    /// <summary>Raised with the doll's cloud when its indicator was pressed.</summary>
    public event Action<Node>? OnPressed;

    public required Func<Node, Indicator> Template { get; init; }
    public required IReadOnlyList<Node> rSlots { get; init; }
    public required IReadOnlyList<Node> lSlots { get; init; }

    protected override void OnCreate()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Desire))
        {
            Node.Active = false;
            return;
        }
        foreach (var slot in rSlots.Concat(lSlots)) slotChilds.Add(slot, []);
        Instance = this;
        OnCanvasReady?.Invoke(this);
    }

    public void Initialize(IndicatorSpawnParams setUp) => _indicatorSpawnParams = setUp;

    public void CreateIndicator(AvatarWishIndicatorCreator creator, Node targetPosition, CloudController cloud)
    {
        if (indicators.ContainsKey(creator)) return;
        var shared = _indicatorSpawnParams;
        var indicator = Template(shared.IndicatorParent);
        indicator.Initialize(new(shared.MainCamera, shared.UICamera, targetPosition), new(shared.LeftBottomCorner, shared.RightTopCorner),
            PositionBind.None);
        var controller = indicator.Node.Require<AvatarWishIndicatorController>();
        controller.SetCloudController(cloud);
        controller.SetWishIndication(this);
        controller.OnPressed += OnIndicatorPressed;
        indicator.Node.Active = false;
        indicators.Add(creator, indicator);
    }

    /// <summary>Removes the indicator of a doll that is gone for good.</summary>
    public void Forget(AvatarWishIndicatorCreator creator)
    {
        if (!indicators.Remove(creator, out var indicator) || !indicator.IsAlive) return;
        foreach (var held in slotChilds.Values) held.Remove(indicator.Node);
        indicator.Node.Destroy();
    }

    void OnIndicatorPressed(Node cloud) => OnPressed?.Invoke(cloud);

    /// <summary>The emptiest place on that side of the screen; of several, the nearest in height.</summary>
    /// <param name="point">The doll's place on the floor.</param>
    public Node AssignSlot(Vector2 point, Node indicator)
    {
        var camera = _indicatorSpawnParams.MainCamera;
        var height = Interface.PlaceFor(Node, camera.ToScreen(point)).Y;
        var side = camera.ToScreen(point).X > Screen.Width / 2f ? rSlots : lSlots;
        var slot = side.OrderBy(slot => MathF.Abs(slot.WorldPosition.Y - height)).MinBy(slot => slotChilds[slot].Count)!;
        slotChilds[slot].Add(indicator);
        slot.Add(indicator);
        indicator.Position = default;
        return slot;
    }

    public void ReleaseSlot(Node slot, Node indicator)
    {
        if (slotChilds.TryGetValue(slot, out var held)) held.Remove(indicator);
    }

    protected override void OnDestroy()
    {
        foreach (var indicator in indicators.Values) indicator.Node.Get<AvatarWishIndicatorController>()?.OnPressed -= OnIndicatorPressed;
        if (Instance == this) Instance = null;
    }
}
