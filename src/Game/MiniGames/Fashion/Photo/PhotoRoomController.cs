/*
 * Leads the player from the greeting to the album through a chain of events. OnStart zooms in,
 * greets and, after a wait, lets the panels begin. From then on each handler closes one step and
 * opens the next: a batch of photos opens the choice of the best, the chosen index opens the
 * frame, and the framed picture ends the game. The handlers share photosForChoise, so a batch has
 * to arrive before a choice.
 */
namespace Game.MiniGames.Fashion.Photo;

/// <summary>Leads through the studio: greeting, backdrop, four photos, the best one, its frame, and the album.</summary>
sealed class PhotoRoomController : Component
{
    const float UntilBackgrounds = 3, UntilPrints = 0.3f;

    /// <summary>
    /// The latest batch, in the same order as the prints, because a choice comes back only as an
    /// index.
    /// </summary>
    IReadOnlyList<Picture> photosForChoise = [];

    public required Action ZoomIn { get; init; }

    /// <summary>Moves the camera to the page with the new photo.</summary>
    public required Func<Vector2, Task> LookAt { get; init; }
    public required PhotoManager photoManager { get; init; }
    public required PanelsController panelController { get; init; }
    public required BestPhotoController bestPhotoController { get; init; }
    public required ChoiseFrameManager choiseFrame { get; init; }
    public required PersonAnimationcontroller animation { get; init; }
    public required AlbumManager Album { get; init; }
    public required MiniGameController Game { get; init; }

    protected override void OnEnable()
    {
        photoManager.CreatePhotos += GetPhotos;
        bestPhotoController.ChoisePhotoID += ShowFrameCanvas;
        choiseFrame.ChoiseFrame += FinalAnimation;
    }

    protected override void OnDisable()
    {
        photoManager.CreatePhotos -= GetPhotos;
        bestPhotoController.ChoisePhotoID -= ShowFrameCanvas;
        choiseFrame.ChoiseFrame -= FinalAnimation;
    }

    /// <summary>
    /// Looked up at first use and then kept in the property's backing field.
    /// </summary>
    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    /// <summary>
    /// These handlers are lambdas, which cannot be removed again by name, so they are added here
    /// and not in OnEnable, where each enabling would add them once more.
    /// </summary>
    protected override void OnCreate()
    {
        panelController.applayButton.OnShow += () => Hints.StartTapHint(panelController.applayButton.Node);
        panelController.cameraPanel.OnShow += () => Hints.StartTapHint(panelController.PhotoButton.Node);
        panelController.PhotoButton.Clicked += Hints.CancelHint;
        choiseFrame.applyButton.OnShow += () => Hints.StartTapHint(choiseFrame.applyButton.Node);
    }

    protected override void OnStart()
    {
        ZoomIn();
        animation.ShowHiAnimation();
        Run(async () =>
        {
            await Delay.Seconds(UntilBackgrounds);
            panelController.Check();
            animation.Init();
        });
    }

    void GetPhotos(IReadOnlyList<Picture> photos)
    {
        photosForChoise = photos;
        Hints.CancelHint();
        panelController.HideCameraPanel();
        bestPhotoController.SetSprites(photos);
        Run(async () =>
        {
            await Delay.Seconds(UntilPrints);
            bestPhotoController.Init();
            // Points at the second print, so there must be at least two.
            Hints.StartTapHint(bestPhotoController.photos[1].Node);
        });
    }

    /// <summary>
    /// The index counts from zero: 2 frames the third picture of the batch.
    /// </summary>
    void ShowFrameCanvas(int photo)
    {
        Hints.CancelHint();
        choiseFrame.Init(photosForChoise[photo]);
        bestPhotoController.Deactivate();
    }

    /// <summary>
    /// The framed picture may still be in the making, so it is awaited inside the closing step. The
    /// frame closes only after that, and gives the place from which the album takes the photo.
    /// Without a picture the album and the camera move are skipped, but the tutorial step is still
    /// reported.
    /// </summary>
    void FinalAnimation(Task<Picture?> framed)
    {
        Hints.CancelHint();
        animation.Stop();
        Game.CompleteMiniGame(async () =>
        {
            var photo = await framed;
            var from = choiseFrame.Close();
            if (photo != null) await LookAt(await Album.Take(photo, from));
            CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.FinishPhoto);
        });
    }
}
