/*
 * Turns the show and hide events of a doll's cloud into a pressable wish at the edge of the
 * screen. ShowIndicator only readies the node, still transparent; OnLateUpdate then compares the
 * target with the view and takes or gives back a slot when the result changes.
 * AvatarWishIndication counts who holds which slot, so each assignment here has to be matched by a
 * release. The Initialize overloads, SetCloudController and SetWishIndication must have been
 * called before the first update.
 */
using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Indicators;

/// <summary>Shows one doll's wish at the edge of the screen while the doll is out of view.</summary>
public sealed class AvatarWishIndicatorController : Component, IInitializer<IndicationParams>, IInitializer<IndicatorBorders>,
IInitializer<PositionBind>
{
    CloudController cloudController = null!;
    AvatarWishIndication? wishIndication;
    Node? currentSlot;
    IndicationParams _indicationParams = null!;
    IndicatorBorders _indicatorBorders = null!;
    /// <summary>
    /// True if the last update found the doll out of view; OnVisible and OnInvisible run only when
    /// this changes.
    /// </summary>
    bool visible;

    /// <summary>Raised with the doll's cloud when the indicator was pressed.</summary>
    public event Action<Node>? OnPressed;

    public required EmojiReactionUI emojiController { get; init; }
    public required Button _button { get; init; }
    public required AlphaGroup _canvasGroup { get; init; }

    public PositionBind _positionBind { get; private set; }

    /// <summary>The place at the edge of the screen; null while the doll is in view.</summary>
    public Node? Slot => currentSlot;

    public void Initialize(IndicationParams setUp) => _indicationParams = setUp;

    public void Initialize(IndicatorBorders setUp) => _indicatorBorders = setUp;

    public void Initialize(PositionBind setUp) => _positionBind = setUp;

    protected override void OnCreate() => _button.Clicked += OnButtonClick;

    protected override void OnDestroy()
    {
        _button.Clicked -= OnButtonClick;
        cloudController.onShow -= ShowIndicator;
        cloudController.onHide -= HideIndicator;
    }

    /// <summary>
    /// Expects one call per indicator, since an earlier cloud would stay subscribed.
    /// </summary>
    public void SetCloudController(CloudController cloud)
    {
        cloudController = cloud;
        cloud.onShow += ShowIndicator;
        cloud.onHide += HideIndicator;
    }

    public void SetWishIndication(AvatarWishIndication canvas) => wishIndication = canvas;

    void ShowIndicator(EmojiReactionData emoji)
    {
        if (WishController.MayBeHeard) AudioController.PlaySound("wish", volume_override: 0.5f);
        ReleaseSlot();
        // Stays transparent until OnLateUpdate has checked the view, so that nothing flashes up
        // beside a doll in sight.
        _canvasGroup.Alpha = 0;
        _button.Node.Active = visible = false; // another wish may follow without a pause
        Node.Active = true;
        emojiController.Show([emoji]);
    }

    void HideIndicator()
    {
        ReleaseSlot();
        visible = false;
        Node.Active = false;
        emojiController.Hide();
    }

    protected override void OnLateUpdate()
    {
        if (!_indicationParams.Target.IsAlive)
        {
            HideIndicator();
            return;
        }
        var isInView = _indicationParams.IsTargetInView;
        if (isInView && visible) OnInvisible();
        if (!isInView && !visible) OnVisible();
        visible = !isInView;
        // In view only the alpha drops and the node stays active, so that this check goes on and
        // notices when the doll leaves.
        _canvasGroup.Alpha = isInView ? 0 : 1;
    }

    void OnVisible()
    {
        OvraDebug.Game.Log("Wish indicator Show");
        AssignSlot();
        _button.Node.Active = true;
    }

    void OnInvisible()
    {
        OvraDebug.Game.Log("Wish indicator Hide");
        ReleaseSlot();
        _button.Node.Active = false;
    }

    void AssignSlot()
    {
        if (wishIndication == null) return;
        // Without this the node could be counted twice, and one release would leave a slot looking
        // occupied.
        ReleaseSlot();
        // The canvas picks the side by screen half, then the slot with the fewest indicators, then
        // the nearest height: with counts 1, 0 and 0, the nearer of the two empty slots wins.
        currentSlot = wishIndication.AssignSlot(_indicationParams.ToFloor(_indicatorBorders.Clamp(_indicationParams.OnCanvas)), Node);
    }

    void ReleaseSlot()
    {
        if (currentSlot == null) return;
        wishIndication?.ReleaseSlot(currentSlot, Node);
        currentSlot = null;
    }

    /// <summary>The wish waits for its whole time once more, because the player has only just found it.</summary>
    void OnButtonClick()
    {
        cloudController.Doll?.WishesController.StartResetWish();
        OnPressed?.Invoke(cloudController.Node);
    }
}
