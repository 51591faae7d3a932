using Game.MiniGames.Salon.Nails.Hand;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;
using static Game.MiniGames.Salon.Nails.Paint.NailKit;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// Leads through the painting. Nail after nail comes under the magnifier, is painted and decorated, and goes back to the hand. When the
/// child has enough, the hand is admired, and the reward is paid.
/// </summary>
sealed partial class PaintSceneController(HandAndNailController hand, ActionCamera camera, CategoryBar bar, MiniGameController game,
    FingerController lesson) : Component
{
    /// <summary>The rewards for two or more nails, and for a single one.</summary>
    const int RewardForWin = 20, SmallReward = 10;
    const float AdmiredSeconds = 2.4f, SwaySeconds = 1.2f;

    /// <summary>The size of the area that is photographed for the nail on the doll herself, in units from its middle.</summary>
    const float SkeletalNailSize = 1.4f;

    /// <summary>The framing of the nail between the panels of both sides, on every shape of screen.</summary>
    static readonly ActionCameraPreset nailView = ActionCameraPreset.Around(new(1.15f, 0), new(14.4f, 10.8f));

    /// <summary>The way of the hint that paints a bare nail. Whoever copies it covers the whole nail.</summary>
    static readonly Vector2[] overTheNail = [new(-1.1f, 1.6f), new(1.2f, 1.5f), new(-1.3f, 0.6f), new(1.3f, 0.3f), new(-1.3f, -0.6f),
        new(1.3f, -0.9f), new(-1.2f, -1.7f), new(1.1f, -1.8f)];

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

    /// <summary>Whether the open nail would be lost; null until the first one is approved, because cut nails would be lost, too.</summary>
    public bool? HasWork => FinishedNailsCount == 0 ? null : nail is { HasChanged: true };

    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    protected override void OnCreate()
    {
        skeletalCamera = Node.Add("NailSaverSkeletalCAMERA").Add(new Camera { Enabled = false });
        Node.Add(paint);
        Node.Add(frames);
        bar.OnSelected += Choose;
        bar.OnCategory += OpenCategory;
        bar.Apply.OnClicked += () => Run(FinishOneChangedNail);
        foreach (var shelf in (Shelf[])[Shelf.Polish, Shelf.Spray, Shelf.Glitter, Shelf.Tools]) bar.Panels[(int)shelf].HandOver = () =>
        {
            if (bar.Panels[(int)shelf].Selected?.Id == NailKit.Palette) return; // the child has still to pick a colour
            paint.TakeInHand();
            sponge?.Take();
        };
        Palette.OnPicked += paint.SetColor;
        Finish.OnClicked += FinishLevel;
        paint.startPaint += () =>
        {
            Teach(1, () => { });
            Hints.StartTapHint(Next);
        };
        frames.dropItem += () => Teach(4,
            () => Hints.StartPathHint(() => [frames.KnobPlace, frames.KnobPlace + new Vector2(1.2f, -1.2f)], 1.2f));
        frames.zoomOut += () => Teach(5, () => Hints.StartPathHint(RoundTheItem, 1.6f));
        frames.twist += () => Teach(6, () => Hints.StartTapHint(bar.Apply.Node));
        frames.closed += () =>
        {
            if (!frames.HasStencil) bar.Forget((int)Shelf.Stencils);
            if (frames.TargetItem == null) Advise((Shelf)bar.Current);
        };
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
        Run(ZoomToNail);
    }

    /// <summary>Returns the way of the hint: from the knob, around the thing that can be turned.</summary>
    Vector2[] RoundTheItem()
    {
        var middle = frames.TargetItem!.Node.WorldPosition;
        var from = frames.KnobPlace - middle;
        return [.. Enumerable.Range(0, 7).Select(i => middle + from.Turned(i * 14))];
    }

    /// <summary>
    /// Shows the next thing to discover. Who knows them all isn't told to move and turn what lies well already, but led on.
    /// </summary>
    void Teach(int step, Action show)
    {
        if (lesson.Step == step) return;
        lesson.StopTutorial();
        lesson.StartTutorial(step);
        if (lesson.TutorialIsDone) Hints.StartTapHint(Next);
        else show();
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
        bar.Forget((int)Shelf.Stencils);
        bar.Show();
        IsBusy = false;
        lesson.StartTutorial(0);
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
        hand.Node.PunchRotation(5, SwaySeconds, 4);
        Hummingbird.FlyTo(hand);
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
