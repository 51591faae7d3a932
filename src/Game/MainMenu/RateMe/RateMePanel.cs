/*
 * Builds the rating dialog in code and passes the answers on to RateMeModule. Make sets the two
 * options before the component joins the node, because OnCreate reads them to decide on the dark
 * curtain and on whether the button starts unlocked. A touched star goes through Choose, which
 * redraws the row, unlocks the button and reports good or bad; the button then goes through Rate.
 * Closing by the cross or by the back action ends in the same Close.
 */
namespace Game.MainMenu.RateMe;

/// <summary>The question how the game pleases: it is spoken, and answered with one to five stars.</summary>
public sealed class RateMePanel : Component, IOrderedView
{
    /// <summary>
    /// Stars are numbered from 0, so FirstGoodStar = 3 means that the fourth and fifth stars count
    /// as a good answer.
    /// </summary>
    const int Stars = 5, FirstGoodStar = 3;
    const float Dim = 0.4f;

    static readonly Vector2 size = new(1240, 720);

    readonly List<Image> stars = [];
    PlayingSound? activeSound;
    Button rate = null!;
    TweenEffectObject hint = null!;

    /// <summary>Whether the panel lies over another scene, which it then darkens.</summary>
    public required bool IsOverScene { get; init; }

    /// <summary>Whether the button can be pressed without a star, which counts as a good answer.</summary>
    public bool IgnoresStars { get; init; }

    public static Node Make(bool isOverScene, bool ignoresStars = false)
    {
        var whole = new Node("RateMe");
        whole.Add(Frame.Filling());
        whole.Add(new RateMePanel { IsOverScene = isOverScene, IgnoresStars = ignoresStars });
        return whole;
    }

    protected override void OnCreate()
    {
        if (IsOverScene)
        {
            var background = Node.AddCurtain(Color.Black.WithAlpha(0));
            background.FadeTo(Dim, 1).InRealTime();
        }
        var panel = Node.AddImage("ui/panels/dialogue", size: size, name: "Panel").Node;
        var text = panel.AddLabel("", new(0, 190), 64, box: new(1000, 130), name: "Question");
        text.Node.Add(new LanguageTextKey { text_key = RateMeQuestion.Key, defaultValue = RateMeQuestion.GetLocalisedText() });
        var row = panel.AddFrame("Stars", new(0, 10)).Node;
        for (var i = 0; i < Stars; i++) AddStar(row, i);
        hint = row.Add(new TweenEffectObject(new Pulsing { Strength = 0.06f }));
        rate = panel.AddButton("ui/buttons/pill-positive", "ui/symbols/ok", position: new(0, -230), size: new(370, 190),
            name: "Rate", clicked: Rate);
        // Locked until Choose has run, unless the panel accepts an answer without a star.
        rate.Interactable = IgnoresStars;
        panel.AddCloseButton(Close);
        Node.Add(new ClosesOnBack(Close));
    }

    void AddStar(Node row, int number)
    {
        // Centres the row on its parent: with five stars, number 0 lands at (0 - 2) * 190 = -380,
        // number 2 at 0 and number 4 at 380.
        var star = row.AddImage("ui/win/star-empty", new((number - (Stars - 1) / 2f) * 190, 0), new(170), name: $"Star{number + 1}");
        star.MakeButton().Clicked += () => Choose(number);
        stars.Add(star);
    }

    /// <summary>The touched star and all to its left light up.</summary>
    void Choose(int number)
    {
        // The row pulses only to invite a first touch, so any choice ends it.
        hint.Stop();
        for (var i = 0; i < Stars; i++) stars[i].Picture = Picture.Load(i <= number ? "ui/win/star" : "ui/win/star-empty");
        stars[number].Node.PunchScale(0.2f, 0.4f);
        rate.Interactable = true;
        RateMeModule.OnRateStarClicked(number >= FirstGoodStar);
    }

    void Rate()
    {
        if (IgnoresStars) RateMeModule.OnRateStarClicked(isPositive: true);
        if (rate.Interactable) RateMeModule.OnRateButtonClicked();
    }

    static void Close() => RateMeModule.OnDialogClosed();

    /// <summary>
    /// The pulsing and the spoken question start anew whenever the panel is enabled; without a
    /// recording for the language, the question is only shown.
    /// </summary>
    protected override void OnEnable()
    {
        if (IsOverScene) this.AddView();
        hint.Play();
        if (RateMeQuestion.GetLocalisedAudio() is { } voice) activeSound = AudioController.PlaySound(voice, StreamGroup.VOICE);
    }

    protected override void OnDisable()
    {
        activeSound?.Stop();
        this.RemoveView();
    }

    /// <summary>
    /// Hides by scale and leaves the component enabled, so OnDisable does not run and the voice is
    /// not stopped here.
    /// </summary>
    public void OnVisibilityChanged(bool visible) => Node.Scale = visible ? Vector2.One : Vector2.Zero;
}
