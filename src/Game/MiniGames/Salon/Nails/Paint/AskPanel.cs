using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>Asks with a picture: shall the five nails look like this? What would only lose work is red, as in all questions.</summary>
sealed class AskPanel : Component
{
    const float Seconds = 0.4f;

    static readonly Vector2[] fan = [new(-210, -34), new(-108, 16), new(0, 34), new(108, 16), new(210, -34)];

    readonly List<Image> pictures = [];
    Action<bool>? answered;
    Tween? size;

    public Node Yes => Node.Find("Yes")!;

    public Node No => Node.Find("No")!;

    public bool IsOpen => Whole.IsOpen;

    FadesAway Whole => field ??= Node.Add<FadesAway>();

    /// <param name="clears">Whether it asks for bare nails: a red sponge wipes them, and a green arrow leads back.</param>
    public static AskPanel AddTo(Node canvas, string name, bool clears = false)
    {
        var blocker = canvas.AddCurtain(Color.Hex("#4B2C6B").WithAlpha(0.35f), name);
        var panel = blocker.Node.AddImage("ui/panels/dialogue", new(0, 40), new(860, 600), name: "Panel").Node;
        var ask = blocker.Node.Add<AskPanel>();
        for (var i = 0; i < fan.Length; i++)
        {
            var nail = panel.AddImage(Art["nail"], fan[i] + new Vector2(0, 80), new(150, 188), name: $"Nail{i}").Node;
            nail.Rotation = (2 - i) * 9;
            ask.pictures.Add(nail.AddImage(Art["nail-shape"], size: new(150, 188)));
            foreach (var gloss in (string[])["nail-border", "nail-gloss"]) nail.AddImage(Art[gloss], size: new(150, 188));
        }
        panel.AddButton("ui/buttons/round-danger", clears ? Art["sponge"] : "ui/symbols/close", position: new(-150, -176),
            name: clears ? "Yes" : "No", clicked: () => ask.Answer(clears));
        panel.AddButton("ui/buttons/round-positive", clears ? "ui/symbols/back" : "ui/symbols/ok", position: new(150, -176),
            name: clears ? "No" : "Yes", clicked: () => ask.Answer(!clears));
        ask.Yes.Add<SeenFirst>();
        blocker.Node.Add(new ClosesOnBack(() => ask.Answer(false)));
        blocker.Node.Active = false;
        return ask;
    }

    /// <param name="looks">The looks that the nails would have, from the thumb on; null for a bare one.</param>
    public void Show(IReadOnlyList<Picture?> looks, Action<bool> answer)
    {
        if (IsOpen) return;
        answered = answer;
        foreach (var (picture, look) in pictures.Zip(looks))
        {
            picture.Node.Active = look != null;
            if (look != null) picture.Picture = look;
        }
        Whole.Open();
        var panel = Node.Find("Panel")!;
        panel.Scale = new(0.3f);
        size?.Kill();
        size = panel.ScaleTo(1, Seconds).With(Ease.OutBack).InRealTime();
        AudioController.PlaySound("sfx_panels_appearance");
    }

    public void Hide()
    {
        answered = null;
        Whole.Close();
    }

    void Answer(bool yes)
    {
        var answer = answered;
        Hide();
        answer?.Invoke(yes);
    }
}
