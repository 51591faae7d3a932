/*
 * Builds a column of colour drops at the top right of the canvas, and passes the colour of a
 * pressed drop on to whoever listens to Chosen. AddTo makes the panel, and OnCreate fills it from
 * the table of settings. A press leads to Painting in the drop, whose Clicked event the panel
 * forwards as Chosen. The panel keeps no selection of its own: its user tells it through Mark
 * which drop to pull out.
 */
namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Drops of colour beside the prints. The chosen one becomes the ground of the print.</summary>
sealed class ColorPanelController : Component
{
    const float Drop = 84, Step = 72, FromPanel = 472, FromTop = 316, Out = 48;

    static readonly ColorSetting[] allColorSettings =
    [
        new("#FFFFFF"), new("#FFB3D1"), new("#F4457F"), new("#FFCB45"), new("#5FD3A6"), new("#54BDF5"), new("#8A72EE"),
        new("#4A3B78", Purchases.ADS),
    ];

    readonly List<ColorPick> picks = [];
    PanelMover mover = null!;

    public event Action<Color>? Chosen;

    public static ColorPanelController AddTo(Node canvas) =>
        canvas.AddFrame("Colours", size: new(Drop, allColorSettings.Length * Step), at: At.TopRight).Node.Add(new ColorPanelController());

    protected override void OnCreate()
    {
        mover = Node.Add(new PanelMover { ShowPosition = new(-FromPanel, -FromTop), HidePosition = new(Drop, -FromTop) });
        for (var i = 0; i < allColorSettings.Length; i++)
        {
            // Centres the column on the panel: with eight drops, 72 apart, the first sits at 3.5 *
            // 72 = 252 and the last at -252.
            var place = new Vector2(0, ((allColorSettings.Length - 1) / 2f - i) * Step);
            picks.Add(ColorPick.AddTo(Node, i, allColorSettings[i], place, new(Drop)));
            picks[i].Clicked += color => Chosen?.Invoke(color);
        }
    }

    /// <summary>Lets the drop of the present colour stand out; none if the colour is a print's own.</summary>
    public void Mark(Color present)
    {
        // Goes through all drops, so that the one pulled out before slides back when another takes
        // its place.
        foreach (var pick in picks) pick.StandOut(pick.Color == present);
    }

    public void Show(bool show)
    {
        if (show) mover.ShowPanel();
        else mover.HidePanel();
    }

    public enum Purchases { None = 0, ADS = 1 }

    public sealed record ColorSetting(string Pigment, Purchases Purchase = Purchases.None);

    /// <summary>One drop of colour. A locked one opens when a film has been seen.</summary>
    sealed class ColorPick : Component
    {
        Vector2 place;

        public Color Color { get; private init; }

        public event Action<Color>? Clicked;

        public static ColorPick AddTo(Node parent, int number, ColorSetting setting, Vector2 place, Vector2 size)
        {
            var image = parent.AddImage("ui/panels/swatch", place, size, name: $"Colour{number}");
            image.Tint = Color.Clear; // it only takes touches, because the drop that is seen can be pulled out
            var drop = image.Node.AddImage("ui/panels/swatch", size: size, name: "Drop");
            (drop.Tint, drop.TakesTouches) = (Color.Hex(setting.Pigment), false);
            drop.Node.AddImage("ui/panels/swatch-gloss", size: size).TakesTouches = false;
            var pick = image.Node.Add(new ColorPick { Color = drop.Tint, place = place });
            Action click = pick.Painting;
            if (setting.Purchase == Purchases.ADS)
            {
                var film = image.Node.Add(new RewardedAdsContent { IsAutoSucceededClick = true });
                film.OnSucceededClick += pick.Painting;
                // For a locked drop the press goes to the film instead, and Painting runs only
                // when that raises OnSucceededClick.
                click = film.OnClick;
            }
            var button = image.MakeButton();
            button.Clicked += click;
            image.Node.Add(new PulledChoice(button, drop));
            return pick;
        }

        void Painting()
        {
            AudioController.PlaySound("pop-2");
            Node.PunchScale(0.25f, 0.35f, 3);
            Clicked?.Invoke(Color);
        }

        /// <summary>
        /// Both targets are counted from the fixed place, so repeated calls don't add up: the drop
        /// ends either 48 to the left of its place or exactly on it.
        /// </summary>
        public void StandOut(bool isChosen) =>
            Node.Frame.MoveTo(isChosen ? place - new Vector2(Out, 0) : place, 0.25f).With(Ease.OutBack).InRealTime();
    }
}
