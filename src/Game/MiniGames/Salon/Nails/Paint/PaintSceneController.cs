using Game.MiniGames.Salon.Nails.Hand;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;
using static Game.MiniGames.Salon.Nails.Paint.NailKit;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// Leads through the painting. Nail after nail comes under the magnifier, is painted and decorated, and goes back to the hand. When the
/// child has enough, the hand is admired, and the reward is paid.
/// </summary>
sealed class PaintSceneController(HandAndNailController hand, ActionCamera camera, CategoryBar bar, MiniGameController game,
    FingerController lesson) : Component
{
    /// <summary>The rewards for two or more nails, and for a single one.</summary>
    const int RewardForWin = 20, SmallReward = 10;
    const float AdmiredSeconds = 1.2f;

    /// <summary>The size of the area that is photographed for the nail on the doll herself, in units from its middle.</summary>
    const float SkeletalNailSize = 1.4f;

    /// <summary>The framing of the nail between the panels of both sides, on every shape of screen.</summary>
    static readonly ActionCameraPreset nailView = ActionCameraPreset.Around(new(1.15f, 0), new(14.4f, 10.8f));

    readonly Picture?[] painted = new Picture?[5];
    readonly PaintProcessesController paint = new();
    readonly FrameStickerElementsController frames = new();
    readonly PaintScreenSaverController screensaver = new(MainGameController.Instance?.currentDollSkin ?? 0);
    List<Arrow> arrows = [];
    Camera skeletalCamera = null!;
    BigNail? nail;
    Sponge? sponge;
    Routine? question;
    int nailId;
    bool isOver;

    public required AskPanel ApplyForAll { get; init; }
    public required AskPanel ClearAll { get; init; }
    public required ColorsPalitraController Palette { get; init; }
    public required Node ClearButton { get; init; }
    public required ApplyButton Finish { get; init; }

    public PaintSceneSate State { get; private set; } = PaintSceneSate.STATE_PAINTING;
    public PaintingState PaintingState { get; private set; }
    public BigNail? CurrentNail => nail;
    public FrameStickerElementsController Frames => frames;
    public IReadOnlyList<Picture?> Painted => painted;

    /// <summary>Whether the hand or the magnifier is moving.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>How often a nail was finished in this visit, even if it was the same one.</summary>
    public int FinishedNailsCount { get; private set; }

    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    protected override void OnCreate()
    {
        skeletalCamera = Node.Add("NailSaverSkeletalCAMERA").Add(new Camera { Enabled = false });
        Node.Add(paint);
        Node.Add(frames);
        bar.OnSelected += Choose;
        bar.OnCategory += OpenCategory;
        bar.Apply.OnClicked += () => Run(FinishOneChangedNail);
        Palette.OnPicked += paint.SetColor;
        Finish.OnClicked += FinishLevel;
        paint.startPaint += () => Teach(1, () => Hints.StartTapHint(bar.Buttons[(int)Shelf.Stickers].Node));
        frames.dropItem += () => Teach(4,
            () => Hints.StartPathHint(() => [frames.KnobPlace, frames.KnobPlace + new Vector2(1.2f, -1.2f)], 1.2f));
        frames.zoomOut += () => Teach(5, () => Hints.StartPathHint(RoundTheItem, 1.6f));
        frames.twist += () => Teach(6, () => Hints.StartTapHint(bar.Apply.Node));
        frames.closed += ForgetStencil;
        foreach (var one in hand.listNails) one.tapOn += tapped => OpenNail(tapped.ID);
        ClearButton.Active = false;
    }

    protected override void OnStart()
    {
        foreach (var one in hand.listNails)
        {
            one.SetGoodNail();
            one.Shine(1);
        }
        nailId = Math.Clamp(MainGameController.Instance?.nailId ?? 0, 0, 4);
        Run(async () =>
        {
            await ZoomToNail();
            Teach(0, () => Hints.StartPathHint([new(-1.2f, 1.4f), new(1.2f, 1.1f), new(-1.2f, 0.2f), new(1.2f, -0.2f), new(-1.2f, -1.2f)],
                2));
        });
    }

    /// <summary>Returns the way of the hint: from the knob, around the thing that can be turned.</summary>
    Vector2[] RoundTheItem()
    {
        var middle = frames.TargetItem!.Node.WorldPosition;
        var from = frames.KnobPlace - middle;
        return [.. Enumerable.Range(0, 7).Select(i => middle + from.Turned(i * 14))];
    }

    /// <summary>
    /// Shows the next thing to discover, once a visit. If the child knows them all, the hint only reminds it to paint, as long as nothing
    /// is painted.
    /// </summary>
    void Teach(int step, Action show)
    {
        if (lesson.TutorialIsDone)
        {
            if (step == 0) show();
            else Hints.CancelHint();
            return;
        }
        if (lesson.Step == step) return;
        lesson.StopTutorial();
        lesson.StartTutorial(step);
        show();
    }

    async Task ZoomToNail()
    {
        IsBusy = true;
        nail = BigNail.AddTo(Node.Scene!.Root, painted[nailId]);
        skeletalCamera.Node.WorldPosition = nail.Node.WorldPosition;
        camera.MoveByPreset(nailView);
        await hand.RotateHand(nailId, default);
        await nail.ShowLope();
        paint.Open(nail);
        frames.Open(nail);
        bar.Show();
        IsBusy = false;
    }

    void OpenCategory(int category)
    {
        lesson.StopTutorial();
        paint.FinishProcess();
        HideSponge();
        Palette.Show(false);
        frames.SetStyle((Shelf)category
            switch
        {
            Shelf.Stencils => NailStyle.TRAFARET,
            Shelf.Stickers => NailStyle.STICKER,
            Shelf.Stones => NailStyle.STONES,
            _ => null
        });
        PaintingState = StateOf((Shelf)category, 0);
        if (category == (int)Shelf.Stickers) Teach(2, () => Hints.StartTapHint(bar.Panels[category].SelectButtons[0].Node));
        if (category == (int)Shelf.Stencils && !frames.HasStencil) bar.Panels[category].SelectButtons[0].ForceSelect();
    }

    void Choose(int category, int item)
    {
        if (nail == null) return;
        lesson.StopTutorial();
        var shelf = (Shelf)category;
        PaintingState = StateOf(shelf, item);
        HideSponge();
        if (ToolFor(PaintingState, () => sponge?.IsHeld == true) is { } tool) Take(tool, shelf, item);
        else if (shelf == Shelf.Stencils) LayStencil(item);
        else LaySticker(shelf, item);
    }

    void Take(APaintProcess tool, Shelf shelf, int item)
    {
        if (tool is StarsNailPolishing or StarsSpray) ((Stamping)tool).Stamped += nail!.AddGlitter;
        paint.SetProcess(tool);
        Palette.Show(item == NailKit.Palette);
        if (item == NailKit.Palette) paint.SetColor(Palette.TargetColor);
        else if (ColourOf(shelf, item) is { } colour) paint.SetColor(colour);
        paint.SetMaterial(PatternOf(item));
        if (PaintingState == PaintingState.CLEANER) ShowSponge();
    }

    void LayStencil(int item)
    {
        if (ColourOf(Shelf.Stencils, item) is { } colour)
        {
            frames.OnSetStickersColor(colour);
            if (colour != Color.White) TintStencils(colour); // a white one couldn't be seen on the panel
        }
        else frames.SetStencil(PictureOf(Shelf.Stencils, item));
    }

    /// <summary>Shows all stencils on the panel in the colour that they will have.</summary>
    void TintStencils(Color colour)
    {
        foreach (var button in bar.Panels[(int)Shelf.Stencils].SelectButtons)
            if (ColourOf(Shelf.Stencils, button.Id) == null) button.Node.Find("Picture")!.Require<Image>().Tint = colour;
    }

    /// <summary>Unmarks a stencil that was thrown away, so that it can be taken again at once.</summary>
    void ForgetStencil()
    {
        if (!frames.HasStencil) bar.Panels[(int)Shelf.Stencils].Selected?.SetSelected(false);
    }

    void LaySticker(Shelf shelf, int item)
    {
        var place = bar.Panels[(int)shelf].DroppedAt is { } finger ? Camera.Main!.ToWorld(finger) : (Vector2?)null;
        if (!frames.SpawnSticker(PictureOf(shelf, item), shelf == Shelf.Stickers ? NailStyle.STICKER : NailStyle.STONES, place))
        {
            AudioController.PlaySound("sfx_button_wrong");
            frames.TargetItem?.Node.PunchRotation(14, 0.5f, 6);
            return;
        }
        nail!.AddGlitter(frames.TargetItem!.Node.WorldPosition);
        if (shelf != Shelf.Stickers) return;
        var sticker = frames.TargetItem.Node.WorldPosition;
        Teach(3, () => Hints.StartPathHint([sticker, sticker + new Vector2(0.9f, -1.2f)], 1.4f));
    }

    /// <summary>Shows the sponge beside the magnifier. It comes to the finger wherever the nail is rubbed.</summary>
    void ShowSponge()
    {
        var node = Art.Put(Node.Scene!.Root, "sponge", new(-3.4f, -3.9f), order: 97).Node;
        node.Scale = new(0.9f);
        node.Add(new CircleCollider(1.7f) { IsTrigger = true });
        (node.Layer, node.Tag) = (APaintProcessController.Layer, APaintProcessController.Sponge);
        sponge = node.Add(new Sponge { ComesToFinger = true });
        node.PunchScale(0.3f, 0.5f, 4);
    }

    void HideSponge()
    {
        sponge?.Node.Destroy();
        sponge = null;
    }

    /// <summary>Puts the look of the large nail onto the finger, and shows the whole hand again.</summary>
    async Task FinishOneChangedNail()
    {
        if (IsBusy || State != PaintSceneSate.STATE_PAINTING || nail is not { } done) return;
        (IsBusy, State, PaintingState) = (true, PaintSceneSate.STATE_CHOOSING, PaintingState.NONE);
        FinishedNailsCount++;
        lesson.StopTutorial();
        Hints.CancelHint();
        bar.Hide();
        Palette.Show(false);
        HideSponge();
        paint.Close();
        frames.Apply();
        skeletalCamera.Size = SkeletalNailSize;
        Put(done.IsClear ? null : done.Paint.Surface.Copy(), nailId);
        nail = null;
        AudioController.PlaySound("sfx_all_nails");
        done.HideLope().Forget();
        camera.MoveByPreset(View);
        await hand.BackHand(0.5f);
        await Delay.Seconds(0.6f);
        IsBusy = false;
        ShowHandElements(true);
        question = Run(AskForAll());
    }

    /// <summary>Offers to copy the look to all nails. As long as all are bare, the hand leads back to the nail instead.</summary>
    IEnumerator AskForAll()
    {
        yield return Wait.Seconds(1);
        if (painted.All(look => look == null))
        {
            CreateArrows();
            Hints.StartTapHint(hand.listNails[nailId].Node);
            yield break;
        }
        ApplyForAll.Show(painted[nailId], all =>
        {
            if (all)
            {
                DisplayAll(painted[nailId]);
                screensaver.RewriteSpritesDataForSkeletal(nailId);
            }
            CreateArrows();
            Hints.StartTapHint(Finish.Node);
        });
        Hints.StartTapHint(ApplyForAll.Yes);
    }

    void ShowHandElements(bool show)
    {
        ClearButton.Active = show;
        ThinBannerComponent.Instance?.IsEnabled = show;
        if (show) Finish.Show();
        else Finish.Hide();
    }

    void DisplayAll(Picture? look)
    {
        AudioController.PlaySound("sfx_all_nails");
        foreach (var one in hand.listNails)
            if (one.Painted != look || look == null) Particles.Show(Effects.Stars, one.Node.WorldPosition);
        Put(look, [.. hand.listNails.Select(one => one.ID)]);
    }

    /// <summary>Puts a look on nails, and saves their pictures under names such as "3_Nail_2".</summary>
    void Put(Picture? look, params IEnumerable<int> nails)
    {
        int[] changed = [.. nails.Where(id => look != painted[id])];
        foreach (var id in changed) painted[id] = hand.listNails[id].Painted = look;
        string[] names = [.. changed.Select(screensaver.ScreenShotName)];
        if (look != null) SavedPicture.Save(names, look);
        else foreach (var name in names) SavedPicture.Delete(name);
    }

    /// <summary>Asks whether all nails are to become bare again, and clears them if so.</summary>
    public void AskToClear()
    {
        if (State != PaintSceneSate.STATE_CHOOSING || IsBusy || isOver) return;
        question?.Stop();
        ApplyForAll.Hide();
        ClearAll.Show(null, clear =>
        {
            if (clear) DisplayAll(null);
            CreateArrows();
        });
    }

    void CreateArrows()
    {
        if (arrows.Count == 0) arrows = Arrow.PointAt(hand, OpenNail);
    }

    void DestroyArrows()
    {
        foreach (var arrow in arrows) arrow.Node.Parent!.Destroy();
        arrows = [];
    }

    void OpenNail(int id)
    {
        // No nail can be picked while the question is open.
        if (State != PaintSceneSate.STATE_CHOOSING || isOver || arrows.Count == 0 || ClearAll.Node.Active) return;
        State = PaintSceneSate.STATE_PAINTING;
        AudioController.PlaySound("whoosh");
        nailId = id;
        if (MainGameController.Instance is { } main) main.nailId = id;
        question?.Stop();
        DestroyArrows();
        ShowHandElements(false);
        Run(ZoomToNail);
    }

    /// <summary>Ends the game, once: the hand is admired, and the doll keeps her colours.</summary>
    void FinishLevel()
    {
        if (isOver || IsBusy) return;
        isOver = true;
        question?.Stop();
        Hints.CancelHint();
        ApplyForAll.Hide();
        ClearAll.Hide();
        DestroyArrows();
        ClearButton.Active = false;
        ThinBannerComponent.Instance?.IsEnabled = false;
        CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.Paint);
        if (MainGameController.Instance is { } main) NailPolish.Save(main.currentDollSkin, [.. painted.Select(MainColour)]);
        foreach (var one in hand.listNails) Particles.Show(Effects.Stars, one.Node.WorldPosition);
        camera.MoveByPreset(Admired);
        hand.Node.PunchRotation(5, AdmiredSeconds, 4);
        game.CompleteMiniGame<WellDoneState>(FinishedNailsCount >= 2 ? RewardForWin : SmallReward, celebration: AdmiredSeconds);
    }

    /// <summary>Returns the colour that the nail has from far away.</summary>
    static Color? MainColour(Picture? look)
    {
        if (look == null) return null;
        using var surface = new PaintSurface(look, 0.25f);
        Vector4 sum = default;
        for (var x = -1.2f; x <= 1.2f; x += 0.3f)
            for (var y = -1.8f; y <= 1.8f; y += 0.3f)
                if (surface.ColorAt(new(x, y)) is { A: > 0.5f } colour) sum += new Vector4(colour.R, colour.G, colour.B, 1);
        return sum.W == 0 ? null : new Color(sum.X / sum.W, sum.Y / sum.W, sum.Z / sum.W);
    }
}
