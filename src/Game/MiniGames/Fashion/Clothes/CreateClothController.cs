namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Leads through the whole game, from the pattern book to the wrapped gift.</summary>
sealed class CreateClothController : Component
{
    const float UntilBook = 0.2f, DelayToShowFinishButton = 20, UntilReward = 1.2f;

    /// <summary>The name under which the picture of the last finished dress is saved.</summary>
    const string FinalScreenShotName = "0_DressScreen";

    const int ScreenShotSize = 1024;

    /// <summary>The distance between the lines along which the hand shows how to spray, in units.</summary>
    const float BetweenLines = 1;

    /// <summary>Half the height of the photographed area, and its middle, counted from the dummy's waist, in units.</summary>
    const float PhotoSize = 4.15f;
    static readonly Vector2 photoMiddle = new(0, -0.75f);

    /// <summary>How far the kitten goes out of the picture, in units, and how long that takes.</summary>
    const float KittenGoes = 9, KittenSeconds = 0.5f;

    readonly HashSet<PaintingTexture> sprayed = [];
    Picture? finalDress;
    bool isPhotoDone;
    float kittenHome;

    public required BookController BookController { get; init; }
    public required CutPathController CutController { get; init; }
    public required PaintProcessController Paint { get; init; }
    public required UIController Ui { get; init; }
    public required TrayController SprayStand { get; init; }
    public required PhotoCamera PhotoCameraController { get; init; }
    public required PresentBoxController PresentBoxController { get; init; }
    public required LessonHints Lesson { get; init; }
    public required MiniGameController Game { get; init; }

    /// <summary>It sits where the panel of prints and the box would cut its face, so it leaves until the dress is packed.</summary>
    public required Node Kitten { get; init; }

    /// <summary>The dummy with the chosen dress.</summary>
    public ManekenController? CurrentPaintedDress { get; private set; }

    protected override void OnStart()
    {
        kittenHome = Kitten.X;
        Run(Play);
    }

    async Task Play()
    {
        await Delay.Seconds(UntilBook);
        var dress = await BookController.Choose();
        dress.Check();
        var maneken = CurrentPaintedDress = ManekenController.AddTo(Node, dress);
        await CutController.StartCut(dress, maneken);
        await PaintDress(maneken);
        await Photograph(maneken);
        await Pack(maneken);
        Game.CompleteMiniGame(() => Delay.Seconds(UntilReward));
    }

    /// <summary>Lets the child paint the dress until it presses the button.</summary>
    async Task PaintDress(ManekenController maneken)
    {
        var finish = Ui.ButtonFinishDress;
        var isFinished = false;
        finish.OnClicked += () => isFinished = true;
        finish.Show(DelayToShowFinishButton);
        foreach (var part in maneken.PaintedParts)
        {
            part.tapOn += ShowCreatingElements;
            part.tapOn += Paint.GoOnWith;
            part.initialize += Paint.InitProcess;
        }
        Ui.Chosen += Lesson.OnlyRemind;
        PaintingTexture.textureProcess += StopLesson;
        PaintingTexture.textureFinished += FinishPart;
        maneken.ActivatePaintedParts(true);
        Lesson.StartTutorial(3, hints => hints.StartTapHint(maneken.PaintedParts[^1].Node));
        await Delay.Until(() => isFinished);
        finish.Hide();
        Ui.Chosen -= Lesson.OnlyRemind;
        StopListening();
        Lesson.StopTutorial();
        Paint.FinishProcess();
        maneken.HideAllDottedLines();
        maneken.ActivatePaintedParts(false);
        Ui.ShowCreatingElements(false);
        Atelier.Slide(SprayStand, false);
    }

    /// <summary>Shows the spray, the prints and the colours after the first press on the dress.</summary>
    void ShowCreatingElements(DressPartController pressed)
    {
        if (!SprayStand.TrayShowed)
        {
            ThinBannerComponent.Instance?.IsEnabled = false;
            Atelier.Slide(SprayStand, true);
            Ui.ShowCreatingElements(true);
            Kitten.MoveXTo(kittenHome + KittenGoes, KittenSeconds);
        }
        else if (sprayed.Contains(pressed.TextureController))
        {
            LeadOn(); // the spray no longer works on the part on which the hand has shown it
            return;
        }
        Lesson.StartTutorial(4, hints => hints.StartPathHint(() => SprayHint(pressed), 2.6f));
    }

    /// <summary>Returns the way of the hint: from the can over the whole part, to and fro.</summary>
    IReadOnlyList<Vector2> SprayHint(DressPartController pressed)
    {
        var part = pressed.Node.Require<Collider>().Bounds;
        var lines = Math.Max(2, (int)MathF.Round(part.Height / BetweenLines));
        return [Paint.Spray.Middle, .. Enumerable.Range(0, lines * 2).Select(i =>
            part.Min + part.Size * new Vector2((i + 1) / 2 % 2 == 0 ? 0.1f : 0.9f, 1 - (i / 2 + 0.5f) / lines))];
    }

    void StopLesson(PaintingTexture texture) => Lesson.OnlyRemind();

    void FinishPart(PaintingTexture texture)
    {
        sprayed.Add(texture);
        AudioController.PlaySound("star");
        Particles.Show(Effects.Stars with { Burst = 24, Area = new(2.4f) }, texture.Node.WorldPosition);
        if (!Ui.ButtonFinishDress.IsShown) Ui.ButtonFinishDress.ShowForce();
        LeadOn();
    }

    /// <summary>Points at a part that has no print yet, and at last at the green button.</summary>
    void LeadOn()
    {
        var dress = CurrentPaintedDress!;
        var plain = dress.PaintedParts.LastOrDefault(part => !sprayed.Contains(part.TextureController));
        Lesson.StartTutorial(5, hints =>
        {
            if (plain == null) hints.StartTapHint(Ui.ButtonFinishDress.Node);
            else hints.StartTapHint(dress.SeenMiddleOf(plain));
        });
    }

    void StopListening()
    {
        PaintingTexture.textureProcess -= StopLesson;
        PaintingTexture.textureFinished -= FinishPart;
    }

    protected override void OnDestroy()
    {
        StopListening();
        finalDress?.Dispose();
    }

    /// <summary>Takes a photo for the collection, and a picture of the dress alone that goes into the box.</summary>
    async Task Photograph(ManekenController maneken)
    {
        var lens = PhotoCameraController.Node.Require<Camera>();
        PhotoCameraController.PhotoCollectEffect!.OnCompleted += () => isPhotoDone = true;
        PhotoCameraController.PhotoCollectEffect.OnSkip += () => isPhotoDone = true;
        lens.Node.WorldPosition = maneken.Node.WorldPosition + photoMiddle;
        lens.Size = PhotoSize;
        Paint.Spray.Node.Active = false;
        maneken.Dummy.Layer = Atelier.DressLayer;
        PhotoCameraController.TryToDoPhoto();
        maneken.Dummy.Layer = 0;
        await Delay.NextFrame(); // taking both pictures in one frame would cause a hitch
        finalDress = await lens.CaptureAsync(ScreenShotSize, ScreenShotSize);
        SavedPicture.Save(FinalScreenShotName, finalDress);
        await Delay.Until(() => isPhotoDone);
        await maneken.MoveToLeft();
    }

    async Task Pack(ManekenController maneken)
    {
        var loose = AddPicture(Node, maneken.Node.WorldPosition + photoMiddle, Atelier.Tray);
        loose.Add(new BoxCollider(4.6f, 7) { IsTrigger = true });
        var movable = loose.Add(new MovableFinalDressController
        {
            DressSprite = loose.Require<Sprite>(), OnDummy = maneken.Dress,
            Box = PresentBoxController
        });
        PresentBoxController.ShowBox(true);
        Lesson.StartTutorial(6, hints => hints.StartPathHint(() => [loose.WorldPosition, PresentBoxController.Middle], 2));
        await Delay.Until(() => movable.Standed);
        await PresentBoxController.Take(loose);
        Kitten.MoveXTo(kittenHome, KittenSeconds);
        Lesson.StartTutorial(7, hints => hints.StartTapHint(PresentBoxController.Node));
        await Delay.Until(() => PresentBoxController.IsPressed);
        Lesson.StopTutorial();
        await PresentBoxController.Close();
        await Decorate(maneken);
    }

    /// <summary>Adds the dress's picture, as large as the dress on the dummy.</summary>
    Node AddPicture(Node parent, Vector2 at, int order)
    {
        var node = parent.Add("FinalDress", at);
        node.Scale = new(PhotoSize * 2 / (ScreenShotSize / 100f));
        node.Add(new Sprite(finalDress!, order));
        return node;
    }

    /// <summary>Lets the child choose lid, ribbons and bow. A card beside the gift shows the dress on its dummy.</summary>
    async Task Decorate(ManekenController maneken)
    {
        await Delay.Until(() => !SceneLoaderBase.IsLoadingLevel());     // does nothing more if the child is leaving the scene
        var isCovered = false;
        SceneLoader.SimulateTransition(() =>
        {
            isCovered = true;
            maneken.Node.Active = false;
            var card = Atelier.Art.Put(Node, "card", new(-3.3f, -4.75f), Atelier.Tray).Node;
            (card.Scale, card.Rotation) = (new(1.28f), 4);
            var picture = AddPicture(card, Atelier.Art.Point("card", "middle"), Atelier.Tray + 2);
            Atelier.Art.Put(picture, "dummy", -photoMiddle / picture.Scale, Atelier.Tray + 1).Node.Scale = Vector2.One / picture.Scale;
            picture.Scale = new(0.45f);
        }, show_ads: false, 0.5f);
        await Delay.Until(() => isCovered);
        PresentBoxController.Node.MoveXTo(1, 1).With(Ease.InOutSine);
        await new BoxCustomizationUIControl(PresentBoxController.Box, Ui.Node).Decorate();
    }
}
