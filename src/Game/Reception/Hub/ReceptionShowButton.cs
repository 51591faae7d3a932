namespace Game.Reception.Hub;

/// <summary>
/// A button that leads from a floor to the collected pictures, or to the choice of furniture. It appears when the first lesson is over.
/// </summary>
public sealed class ReceptionShowButton : Component
{
    const int CanvasOrder = 24;
    const float Step = 128;

    static readonly Vector2 corner = new(-84, 84);

    static readonly Dictionary<CabinetType, CabinetType> furnishing = new()
    {
        [CabinetType.RECEPTION_FLOOR_I] = CabinetType.RECEPTION_CUSTOMIZATION_I_FLOOR,
        [CabinetType.RECEPTION_FLOOR_II] = CabinetType.RECEPTION_CUSTOMIZATION_II_FLOOR,
        [CabinetType.RECEPTION_FLOOR_III] = CabinetType.RECEPTION_CUSTOMIZATION_III_FLOOR,
        [CabinetType.RECEPTION_FLOOR_IV] = CabinetType.RECEPTION_CUSTOMIZATION_IV_FLOOR,
        [CabinetType.RECEPTION_FLOOR_ROOF] = CabinetType.RECEPTION_CUSTOMIZATION_ROOF_FLOOR,
    };

    public bool NeedsContent { get; init; }

    /// <summary>Adds a button for each of these places that belong to the floor.</summary>
    public static IEnumerable<Node> AddTo(Node root, ReceptionController floor)
    {
        (CabinetType Place, string Icon)[] ways = [(CabinetType.COLLECTIONS, "icons/framed-picture"),
            (furnishing[floor.cabinetType], "ui/symbols/sofa")];
        for (var i = 0; i < ways.Length; i++)
        {
            var (place, icon) = ways[i];
            var canvas = root.AddCanvas(place.ToString(), CanvasOrder).Node;
            var button = canvas.AddButton("ui/buttons/round-neutral", icon, position: corner + new Vector2(0, i * Step),
                size: new(112, 120), at: At.BottomRight, name: $"To {place}");
            if (place == CabinetType.COLLECTIONS) button.Node.Add<TransitionButton>();
            else button.Clicked += () => floor.SetNextCabinet(place);
            button.Node.Add(new ReceptionShowButton { NeedsContent = place != CabinetType.COLLECTIONS });
            yield return canvas;
        }
    }

    protected override void OnEnable()
    {
        TestShowButton.OnShowPanel += GiveWay;
        TestShowButton.OnHidePanel += ComeBack;
    }

    protected override void OnDisable()
    {
        TestShowButton.OnShowPanel -= GiveWay;
        TestShowButton.OnHidePanel -= ComeBack;
    }

    /// <summary>Hides the button, because the row of dolls opens in its place.</summary>
    void GiveWay() => Show(0);

    void ComeBack() => Show(1);

    void Show(float scale)
    {
        Node.KillTweens();
        Node.ScaleTo(scale, 0.2f);
    }

    /// <summary>
    /// Shows the button after the first lesson. The one for furniture also needs the downloaded content, without which there are no other
    /// looks.
    /// </summary>
    protected override void OnStart() =>
        Node.Active = MainGameController.Instance?.IsTutorialFinidhed() == true && (!NeedsContent || RemoteAddressablesLoader.IsDownloaded);
}
