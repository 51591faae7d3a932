/*
 * Runs the two full-screen panels of the workshop, the choice of a thing to make and the showing
 * of the result. AddTo builds both at once, with the title, cards, glow and result scaled to
 * nothing, so the later methods only have to animate them. ShowSelectionCanvas comes first, then
 * HideSelectionCanvas, and ShowFinalCosmeticPreviewPanel ends the game's work. Each panel has its
 * own AlphaGroup, which decides both how visible it is and whether it takes touches.
 */
namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>
/// The interface over the stage: first the cards from which the child chooses, and at the end the finished thing, large and in the light.
/// </summary>
sealed class CosmeticUIService : Component
{
    const float FadeTime = 0.5f, ObjectTime = 0.75f, GlowDelay = 0.25f, Admiring = 1.5f, Step = 430;

    /// <summary>The height of the finished thing, and how far the podium lies below the middle, as shares of the screen's height.</summary>
    const float MadeSize = 0.66f, Podium = 0.36f;

    static readonly Color dusk = Color.Hex("#3A1040"), lamplight = Color.Hex("#FFD9A0");

    AlphaGroup selection = null!, final = null!;
    Image selectionGlow = null!, finalGlow = null!;
    Node selectText = null!, preview = null!;
    ShowHideButtonsController cards = null!;
    Picture? shown;

    public IReadOnlyList<SelectableDataButton<CosmeticTypeData>> CosmeticChoseButtons { get; private set; } = [];

    public static CosmeticUIService AddTo(Node canvas)
    {
        var service = canvas.Add<CosmeticUIService>();
        service.BuildSelection(canvas.AddFilling("Selection").Node);
        service.BuildFinal(canvas.AddFilling("Final").Node);
        return service;
    }

    /// <summary>
    /// Goes to the front of the canvas's child list, ahead of buttons that were added earlier. The
    /// cards are centred around x = 0: with four of them and a Step of 430 they stand at -645,
    /// -215, 215 and 645.
    /// </summary>
    void BuildSelection(Node panel)
    {
        panel.SiblingIndex = 0;
        selection = panel.Add(new AlphaGroup());
        panel.Add<MakesNothing>();
        panel.AddCurtain(dusk.WithAlpha(0.55f)).TakesTouches = false;
        selectionGlow = AddGlow(panel, new(0, -40), 1900);
        selectionGlow.Tint = lamplight.WithAlpha(0.25f);
        selectText = AddTitle(panel, "cosmetics_title", 350);
        var all = CosmeticTypeData.All;
        CosmeticChoseButtons = [.. all.Select((type, i) => AddCard(panel, type, (i - (all.Count - 1) / 2f) * Step))];
        cards = new([.. CosmeticChoseButtons.Select(card => card.Node)]);
        cards.HideAllButtonsImmediate();
        // Glow and title start at scale zero like the hidden cards, because ShowSelectionCanvas
        // grows them to 1.
        selectionGlow.Node.Scale = selectText.Scale = default;
    }

    static SelectableDataButton<CosmeticTypeData> AddCard(Node panel, CosmeticTypeData type, float x)
    {
        var card = panel.AddButton(CosmeticsCreationScene.Art[type.Card], position: new(x, -60), name: type.Card).Node;
        card.Add<SelectedHighlight>();
        return card.Add(new SelectableDataButton<CosmeticTypeData> { Data = type });
    }

    void BuildFinal(Node panel)
    {
        // This panel fills the canvas from the start, so while invisible it must let touches
        // through to the cards.
        final = panel.Add(new AlphaGroup { Alpha = 0, BlocksTouches = false });
        panel.AddImage(CosmeticsCreationScene.Art["showcase"]).Node.Add<CoversParent>();
        finalGlow = AddGlow(panel, default, 1500);
        preview = panel.AddFrame("Preview").Node;
        preview.Scale = default;
        finalGlow.Tint = lamplight.WithAlpha(0);
    }

    static Image AddGlow(Node panel, Vector2 at, float size)
    {
        var glow = panel.AddImage("ui/win/rays", at, new(size), name: "Glow");
        glow.TakesTouches = false;
        return glow;
    }

    static Node AddTitle(Node panel, string text, float y)
    {
        var banner = panel.AddImage("ui/win/banner", new(0, y), new(860, 190), name: "Title");
        banner.TakesTouches = false;
        banner.Node.AddLabel(LocalizationManager.GetString(text, text), new(0, 16), 66, Color.White, new(600, 96));
        return banner.Node;
    }

    /// <summary>Shows title and cards. Ends when all of them are in their places.</summary>
    public async Task ShowSelectionCanvas()
    {
        selectionGlow.Node.ScaleTo(1, FadeTime).With(Ease.OutBack).InRealTime();
        selectionGlow.Node.TurnBy(-360, 60).With(Ease.Linear).Loop().InRealTime();
        // The breathing starts only when the growth is done, since both change the scale of the
        // same node.
        selectText.ScaleTo(1, FadeTime).With(Ease.OutBack).InRealTime().OnDone(() => Breathe(selectText));
        await cards.ShowAllButtons();
    }

    public async Task HideSelectionCanvas()
    {
        // Touches are released before the fade, so the panel does not hold them during the half
        // second in which it disappears.
        selection.BlocksTouches = false;
        await selection.FadeTo(0, FadeTime);
        selection.Node.Active = false;
    }

    /// <summary>Builds the steps at the left edge, for this recipe.</summary>
    public void FillRecipeIcons(IReadOnlyList<CosmeticIngredientType> recipe) =>
        DefaultUIService.AddTo(Node, [.. recipe.Select(ingredient => ((Enum)ingredient, CosmeticTypeData.IconOf(ingredient)))]);

    /// <summary>Shows the finished thing for a while, and the name of its kind. The win panel says "Well done".</summary>
    /// <param name="made">The picture of the finished thing, which is disposed of here.</param>
    public async Task ShowFinalCosmeticPreviewPanel(Picture made, CosmeticsType type)
    {
        // Kept until OnDestroy, because the image goes on drawing the picture while the panel
        // fades after this method has returned. There is one field for it, so the method is meant
        // to be called once.
        shown = made;
        var height = final.Node.Frame.FullSize.Y;
        preview.Frame.Position = new(0, -Podium * height);
        // The width follows from the picture's own proportions. At a height of 1080 the podium
        // lies at -388.8 and the picture is 712.8 high. Its centre is raised by half of that,
        // which puts its lower edge on the preview node, so scaling the node makes the thing grow
        // up from the podium.
        preview.AddImage(made, new(0, MadeSize / 2 * height), made.Size * (MadeSize * height / made.Size.Y), name: "Made")
            .TakesTouches = false;
        var title = AddTitle(final.Node, $"cosmetics_made_{type}", height / 2 - 120);
        title.Scale = default;
        final.BlocksTouches = true;
        ExclamationPlayer.PlayDelightSound();
        await final.FadeTo(1, FadeTime);
        finalGlow.Node.TurnBy(-360, 40).With(Ease.Linear).Loop();
        Tween.To(() => finalGlow.Tint.A, alpha => finalGlow.Tint = lamplight.WithAlpha(alpha), 0.3f, FadeTime).After(GlowDelay)
            .BoundTo(Node);
        title.ScaleTo(1, FadeTime).With(Ease.OutBack).After(GlowDelay).OnDone(() => Breathe(title));
        await preview.ScaleTo(1, ObjectTime).With(Ease.OutBack);
        await Delay.Seconds(Admiring);
        // Not awaited: the caller goes on while the panel is still fading out.
        final.FadeTo(0, FadeTime).OnDone(() => final.Node.Active = false);
    }

    protected override void OnDestroy() => shown?.Dispose();

    static void Breathe(Node text) => text.ScaleTo(1.06f, 0.7f).BackAndForth().InRealTime();
}
